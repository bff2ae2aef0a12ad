import type {
  CityEntry,
  ClassicCity,
  CountryChoice,
  LocationDetails,
  LocationDetailsList,
  PincodeEntry,
} from '../location';
import type { LooseRecord } from '../records';

/** Tells analytics of a step that the shopper takes away from the product page. */
type ReportStep = (page: string, action: string) => void;

/** A country whose telephone numbers can be entered. */
export interface CountryCodeWithFlag {
  countryName: string;
  /** Digits without "+". */
  countryCode: string;
  /** Address of the flag. */
  logo: string;
  catelogID: string;
}

/** "" after a login with a code, and after a registration. */
export type LoginProvider = 'google' | 'apple' | 'facebook' | '';

/** What follows a login is decided by the flag that the opener has set with `LoginAction.setToValue`. */
export interface LoginScreenParams {
  screenName?: 'Gate';
  /** Needed by the gate: called once after a login, before the flag's step. The gate comes back by itself. */
  getSavedAddress?: (provider: LoginProvider) => void;
  /** Android: called with false when the login is given up, so that the gate gives back the room it made. */
  handleHeight?: (makeRoom: boolean) => void;
  /** Needed by the cart: called after a login, once the login's screens are gone. */
  updateCartAndGetNext?: () => void;
  /** "CartScreen" reports the login page of the checkout. */
  fromScreen?: string;
  /** For the add-ons step: called when the login is given up. */
  onLoginClose?: () => void;
  /** For the product page: called after a login. */
  loadAddress?: () => void;
  adobePdpTacking?: ReportStep;
  /** Called after a login with the flag "CartDateLogin". */
  changeDeliveryDate?: (cartIndex: number) => void;
  cartIndex?: number;
  /** Called after a login with the flag "plp". */
  checkUserLogin?: (provider: LoginProvider) => void;
}

interface SentCode {
  /** Shown, and the user name of every resend. */
  email: string;
  /** The number that the code went to. */
  phoneNum: string;
  /** Countries on offer when the number is changed. */
  countryList?: CountryCodeWithFlag[];
  /** Country of `phoneNum`; India without it. */
  placeHolder?: CountryCodeWithFlag;
  /** Called with a changed number; without it the number cannot be changed. */
  handleChangeMobileNum?: (number: string, country: CountryCodeWithFlag) => void;
  /** The code screen itself sends a code to a changed number. */
  isFromEditProfie?: boolean;
}

interface CodeToLogIn extends SentCode {
  isNewUserFlow?: false;
  /** Called once, when the shopper's data is stored; closes the login's screens. */
  checkLoginNavigation: (kind: 'loginOtp') => void;
}

/** Nobody is logged in by it. */
export interface CodeToProveNumber extends SentCode {
  isNewUserFlow: true;
  /** Called once, when the code is accepted; closes the code screen. */
  mobileNumberValidated: () => void;
}

export type LoginOtpScreenParams = CodeToLogIn | CodeToProveNumber;

/** What a list of gifts is told about another place of delivery. */
export interface PlpRefreshInfo {
  isRefresh: boolean;
  /** The new place is abroad. */
  intl?: boolean;
  countryChanged?: boolean;
  /** "" when the place was cleared. */
  pinCode?: string;
  fromPDP?: boolean;
}

/** Who asks for the place of delivery, where the gate starts, and whom it calls back. */
export interface ParamsInfo {
  pageName: 'Home' | 'sameDay' | 'plp' | 'pdp';
  /** Without a `countryName` it is India. */
  selectedCountry: CountryChoice;
  /** Text of the city field abroad; only "" unfolds the list of cities. */
  selectedCity?: string;
  /** Address of the flag, or "". */
  selectedCountryLogo?: string;
  /** Catalogue of the opener; without one, or "", it is "india". */
  catalogId?: string;
  /** Pincodes come from the content platform. */
  fromR2?: boolean;
  /** For the product list: called with (true, pincode) after a saved address or a place. */
  handleLocation?: (isIndia: boolean, pinCode: string) => void;
  /** For the product list: called after a pincode was chosen or cleared, and after a city of the opener's country. */
  backToPlp?: (info: PlpRefreshInfo) => void;
  /** For the product page: called after a pincode, saved address or place in India, once it is stored. */
  saveCityAndGetDateDetails?: (place: LocationDetails, places: LocationDetailsList) => void;
  /** Lists the cities that `productId` can go to. */
  getCityForProductId?: boolean;
  productId?: string;
  /** Called when the shopper does not know the pincode. */
  adobePdpTacking?: ReportStep;

  // For analytics only

  /** Category id of the list. */
  ctPageName?: string;
  /** Category name of the list. */
  categoryName?: string;
  mandatory?: boolean;
  /** What analytics knows of the gift. */
  extraDataForCT?: LooseRecord;
}

export interface GateMainViewScreenParams {
  paramsInfo: ParamsInfo;
}

interface CityChoice {
  /** Text of the field at first. */
  query?: string;
  /** Called by the clear icon. */
  onClearCity?: () => void;
}

/** For the address form of a digital gift. */
export interface CityForAddress extends CityChoice {
  screenName: 'Address';
  params: {
    /** The form's city; "Reciepient's City", spelt so, while it has none. */
    locationName: string;
    /** "IND" */
    countryGeoId: string;
    /** "+ 91 IND" */
    PickerValueHolder: string;
  };
  /** Called once when a city is chosen; the screen then goes back. */
  locationDetails: (city: ClassicCity, country: { PickerValueHolder: string; countryGeoId: string }) => void;
}

interface CityOfCountry extends CityChoice {
  /** Cities of `countryId` from the content platform, instead of those that `productId` can go to. */
  fromR2?: boolean;
  countryId?: string;
  productId?: string;
  /** The city chosen before; "" or "Select City" for none. */
  deliveryPinCode?: string;
}

export interface CityForGate extends CityOfCountry {
  screenName: 'GATE';
  /** Called with the chosen city; the screen then goes back. */
  selectedCity: (city: CityEntry) => void;
}

interface CityForProduct extends CityOfCountry {
  screenName: 'Pdp';
  /** The city is stored for this catalogue. */
  catalogId: string;
}

export type IntlCityParams = CityForAddress | CityForGate | CityForProduct;

/** A pincode chosen for a list of gifts. */
export interface PincodeForList {
  pinCode: string;
  productCategoryId?: string;
  pinCodeObject?: PincodeEntry;
  isRefresh?: boolean;
}

interface PincodeChoice {
  /** Text of the field at first. */
  deliveryPinCode?: string;
  /** The field can only be read, and CONTINUE calls `handleClose`. */
  isPinCodeAvailable?: boolean;
  handleClose?: () => void;
  /** Pincodes come from the content platform. */
  fromR2?: boolean;
}

/** The choice goes back to the opener, which is all that becomes of it. */
export interface PincodeForAddress extends PincodeChoice {
  from: 'deliveryLocationScreen';
  /** Called with the chosen row; the screen then closes itself. */
  savePincodeAndLocation: (entry: PincodeEntry) => void;
  /** Called when the shopper does not know or find the pincode; the screen then closes itself. */
  openSearchModal: () => void;
  adobePdpTacking?: ReportStep;
}

/** The choice is for a list of gifts. */
export interface PincodeForGifts extends PincodeChoice {
  from?: undefined;
  /** The saved location that a stored choice starts from; "india" without it. */
  catalogId?: string;
  /** "homeScreen": `refreshPlp` gets the row itself. Any other text: the row is stored, and that is all. */
  isFrom?: string;
  /** "Y" with `refreshPlp`, or `sameDay`: the choice is stored and opens the gifts for today. */
  isSameDayDelivery?: string;
  sameDay?: 'sameDay';
  refreshPlp?: (choice: PincodeForList | PincodeEntry) => void;
  /** Title and analytics of the gate. */
  isFromGate?: boolean;
  pageName?: string;
  /** Called on leaving, when the shopper has cleared the saved place. */
  onClearPinCode?: () => void;
}

export type PinSelectionScreenParams = PincodeForAddress | PincodeForGifts;

export interface WebViewScreenParams {
  /** Path on the mobile site; needed without `isHtmlView`. */
  urlEndPoint?: string;
  /** Shows `htmlString` instead of a page. */
  isHtmlView?: boolean;
  htmlString?: string;
  /** Page before. "Wallet" and `AppConstant.Screen_Raise_Query` show `title`, "myaccount" shows `headerTitle`. */
  fromScreen?: string;
  title?: string;
  headerTitle?: string;
}

interface WebViewInfoParams {
  /** Address of the page. */
  uri: string;
}

export interface LoginAndPlaceRoutes {
  LoginScreen: LoginScreenParams | undefined;
  LoginOtpScreen: LoginOtpScreenParams;
  GateMainViewScreen: GateMainViewScreenParams;
  CountryCategorySelectionScreen: undefined;
  Intl_City: IntlCityParams;
  PinSelectionScreen: PinSelectionScreenParams;
  WebViewScreen: WebViewScreenParams;
  WebViewInfo: WebViewInfoParams;
}

/** The other tabs take no parameters. Without any the tab shows India's home page. */
export interface HomeTabParams {
  /** Catalogue of the page; "" counts as "india". */
  catalogId?: string;
  /** Shows the country's own page, that of `productCategoryId`, instead of the widgets. */
  fetchInternationalMicrosite?: boolean;
  productCategoryId?: string;
}

export interface OnBoardingScreenParams {
  /** Addresses of pictures, a page each; without any the home tabs follow at once. */
  images?: string[];
}
