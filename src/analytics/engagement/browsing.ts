/*
 * Gathers the engagement events of the home page, the gift lists and the choice of location, so
 * that a screen calls a member instead of naming an event. Each member is what plainEvent makes
 * from one entry of engagementEvents, once, when the module loads; nothing here holds state or
 * decides anything.
 */
import { engagementEvents as events } from '@/config/engagementEvents';
import { plainEvent } from './recording';

/**
 * headerClicked here and in plp are made from the same event, Header_Clicked, so the event name
 * alone does not tell which of the two was used.
 */
export const home = {
  bannerClicked: plainEvent(events.Banner_Clicked),
  widgetClicked: plainEvent(events.Widget_Clicked),
  giftFinder: plainEvent(events.Gift_Finder_Clicked),
  headerClicked: plainEvent(events.Header_Clicked),
  searched: plainEvent(events.Searched),
  onScrollTopClick: plainEvent(events.Scroll_Top_Clicked),
  onBottomIconClick: plainEvent(events.Bottom_Navigation_Nav_Icon_Clicked),
};

/** Lists of gifts. */
export const plp = {
  filterSelected: plainEvent(events.Filter_Selected),
  sortSelected: plainEvent(events.Sort_Selected),
  pageScrolled: plainEvent(events.Page_Scrolled),
  pillClicked: plainEvent(events.Pill_Clicked),
  productClicked: plainEvent(events.Product_Clicked),
  headerClicked: plainEvent(events.Header_Clicked),
};

/** The choice of where a gift goes. */
export const location = {
  locationClicked: plainEvent(events.Location_Clicked),
  locationPopupViewed: plainEvent(events.Location_Popup_Viewed),
  locationPopupClosed: plainEvent(events.Location_Popup_Closed),
  locationPincodeSelected: plainEvent(events.Location_Pincode_Selected),
  locationDontKnowpincodeClicked: plainEvent(events.Location_Dont_Know_Pincode_Clicked),
  locationAreaSelected: plainEvent(events.Location_Area_Selected),
  locationRemoved: plainEvent(events.Location_Removed),
  locationCountrySelected: plainEvent(events.Location_Country_Selected),
  locationCitySelected: plainEvent(events.Location_City_Selected),
  locationSaved: plainEvent(events.Location_Saved),
};
