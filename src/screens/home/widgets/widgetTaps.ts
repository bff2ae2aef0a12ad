import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import type { LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { getInternalCampaign } from '@/utils/queries';
import type { HomeWidget, HomeWidgetItem } from '../homeWidget';

const { HOME, CDP_HOME } = AppConstant;

export interface WidgetProps {
  widget: HomeWidget;
  /** Its place on the page, counted from 0; widgets that draw nothing count too. */
  widgetPosition: number;
}

/** Notes which widget was tapped last, and tells which of its entries it was. */
export const reportEntry = (
  { widget, widgetPosition }: WidgetProps,
  entry: HomeWidgetItem,
  index: number,
  widgetName = widget.category_Name ?? '',
): void => {
  runValues.widgetClicked = widgetName;
  CDPAnalyticsTracker.cdp_product(
    HOME,
    `plp~${entry.category_id ?? ''}`,
    widgetName,
    widget.type,
    widgetName,
    widgetPosition + 1,
    '',
    '',
    index + 1,
    entry.category_Name,
    '',
    CDP_HOME,
  );
};

/** Tells the engagement service of a tap; `details` say what was tapped and replace what is usual. */
export const reportWidgetClick = (widget: HomeWidget, details: LooseRecord): void => {
  CleverTapTracker.home.widgetClicked({
    widget_name: widget.type,
    widget_position: widget.id,
    page_name: CDP_HOME,
    page_type: CDP_HOME,
    is_carousel: true,
    is_having_product: false,
    is_having_image: false,
    is_having_cta: false,
    is_sgp: false,
    is_international: false,
    ...details,
  });
};

export const reportPictureClick = (widget: HomeWidget, entry: HomeWidgetItem, index: number, row = 1): void =>
  reportWidgetClick(widget, {
    is_having_image: true,
    image_name: entry.banner_image_url,
    image_position: index + 1,
    image_row: row,
    image_id: getInternalCampaign(entry.category_link),
  });
