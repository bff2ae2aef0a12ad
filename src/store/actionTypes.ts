/** What can happen to the shared state. Every slice sees every action, so no text stands twice in these tables. */
export const ActionTypes = {
  // The category menu
  CATEGORY_FETCH_SUCCESS: 'category_fetch_success',
  FETCHING_CATEGORY_DATA: 'fetching_category_data',
  SELECTED_SUBCATEGORY_POSITION: 'selected_subcategory_position',

  // The address book
  ADDRESS_FETCH_SUCCESS: 'address_fetch_success',
  FETCHING_MORE_ADDRESS: 'fetching_more_addresses',
  ADDRESS_EDIT_DELETE_POPUP: 'address_edit_delete_popup',
  DELETE_ADDRESS_LOADER: 'delete_address_loader',
  ADDRESS_DELETED: 'address_deleted',
  RESET_ADDRESS_DATA: 'reset_address_list',

  // The product page
  BuyNowOrGoToCart: 'BuyNowOrGoToCart',
  PRODUCT_DETAIL: 'product_details',
  PRODUCT_DETAIL_SAME_SKU: 'product_details_same_sku',
  FETCH_EARLIEST_SHIP_DETAILS: 'fetch_earliest_ship_details',
  IS_PRODUCT_STOCK_AVAILABLE: 'isProductStockAvailable',
  PRODUCT_DELIVERY_TIME_LEFT: 'productDeliveryTimeLeft',
  NO_SHIPPING_AVAILABLE: 'no_shipping_available',
  SET_SLOT_POSITION: 'set_slot_position',
  SET_DATE_TIME: 'set_date_time',
  SET_SELECTED_POSITION_AND_SHIPPING: 'set_selected_position_and_shipping',
  SET_SELECTED_POSITION_TODAY: 'set_selected_position_today',
  SET_SELECTED_POSITION_TOMORROW: 'set_selected_position_tomorrow',
  SET_SELECTED_POSITION_LATER: 'set_selected_position_later',
  SET_SELECTED_POSITION_TODAY_SAME_SKU: 'set_selected_position_today_sku',
  SET_SELECTED_POSITION_TOMORROW_SAME_SKU: 'set_selected_position_tomorrow_sku',
  SET_SELECTED_POSITION_LATER_SAME_SKU: 'set_selected_position_later_sku',
  DATE_TIME_SLOT_TOMORROW: 'date_time_slot_tomorrow',
  DATE_TIME_SLOT_LATER: 'date_time_slot_later',
  DATE_TIME_SLOT_TOMORROW_SAME_SKU: 'date_time_slot_tomorrow_sku',
  DATE_TIME_SLOT_LATER_SAME_SKU: 'date_time_slot_later_sku',
  DATE_TIME_SLOT_DELIVERY_SAME_SKU: 'date_time_delivery_sku',
  SET_SELECTED_DELIVERY_DATE: 'set_selected_delivery_date',
  SELECTED_DEL_DATE_WITH_IMAGE: 'selected_del_date_with_image',
  SELECTED_DEL_DATE_WITHOUT_IMAGE: 'selected_del_date_without_image',
  RESET_PDP_DATA: 'reset_pdp_data',
  FORGET_RECEIVERS: 'forget_receivers',
  RENEW_RECEIVERS: 'renew_receivers',
  FORGET_OTHER_GIFTS: 'forget_other_gifts',
  LEAVE_GIFT: 'leave_gift',
  LOAD_FAILED: 'load_failed',
  DAY_ASKED_FOR: 'day_asked_for',
  DAY_REPORTED: 'day_reported',
  INTERNATIONAL_CITY: 'international_city',
  SHIPPING_DETAILS_FOR_INTL: 'shipping_detail_for_intl',
  SHIPPING_METHOD_SELECTED_INDEX_FOR_INTL: 'shipping_method_selected_index',
  SET_SHIP_CALENDER_SELECTED_DEL_DATE: 'set_ship_calender_selected_del_date',
  LOCATION_PIN_CODE: 'location_pin_code',
  SET_PERSONALIZED_DETAILS: 'set_personalized_details',
  ORIENTATION: 'orientation',
  PERSONALIZED_TEXT: 'personalized_text',
  PERSONALIZED_LETTER_COUNT: 'PERSONALIZED_LETTER_COUNT',
  VARIANT_INFO: 'variant_info',
  SAVED_ADDRESS: 'SavedAddress',
  UPDATE_PRICE: 'update_price',
  SET_SELECTED_ADDRESS_POSITION: 'set_selected_address_position',
  REVIEWS_RATING: 'reviews_rating',
  LOCATION_ERROR: 'location_error',
  PERSONALISED_TEXT_ERROR: 'personalzed_text_error',
  PERSONALISED_IMAGE_ERROR: 'personalzed_image_error',
  INTERNATIONAL_DATE_ERROR: 'international_date_error',
  VIEW_READY: 'VIEW_READY',
  PRODUCT_YOU_MAY_ALSO_LIKE: 'PRODUCT_YOU_MAY_ALSO_LIKE',
  WHAT_OTHERS_ARE_VIEWEING: 'WHAT_OTHERS_ARE_VIEWEING',
  RESET_PERSONALIZED_IMAGE_TEXT: 'RESET_PERSONALIZED_IMAGE_TEXT',
  DISABLE_IMAGE: 'DISABLE_IMAGE',
  SAME_SKU: 'same_sku',
  COURIER_PRICE: 'courier_price',
  EXPRESS_PRICE: 'express_price',
  EARLIEST_DELIVERY_DATES: 'earliest_delivery_dates',
  KNOW_MORE: 'know_more',
  DISABLE_TOAST: 'disable_toast',
  FREQ_ADDONS_UPDATE: 'freq_addon_update',
  FREQ_ADDONS: 'freq_addon',
  SAVE_PRODUCT_PARAMS: 'save_product_params',
  CLEAR_SELECTED_DELIVERY_LOCATION: 'clear_selected_delivery_location',
  SET_SUPPRESSED_POPUP_STATUS: 'set_suppressed_popup_status',
  SET_SHOW_LOCATION: 'setShowLocation',
  SET_DYNAMIC_TIMESLOT: 'set_dynamic_timeslot',
  SOCIAL_PROOF: 'social_proof',
  SURGE_PRICE_DETAILS: 'surgePriceDetails',
  LOCATION_PIN_CODE_PLP: 'location_pin_code_plp',
  REMOVE_LOCATION_PIN_CODE_PLP: 'remove_location_pin_code_plp',
  UPDATE_LOCATION_PIN_CODE_PLP: 'update_location_and_pincode',
  isNoDateAvailable: 'isNoDateAvailable',
  SET_SELECTED_COUNTRY: 'SET_SELECTED_COUNTRY',
  SHIPPING_DETAILS_FOR_INTL_New_Flow: 'shipping_detail_for_intl_new_flow',
  SET_SHIPPING_DETAILS_FOR_INTL_New_Flow: 'SET_SHIPPING_DETAILS_FOR_INTL_New_Flow',
  SET_TIMESLOT_DETAILS_FOR_INTL_New_Flow: 'SET_TIMESLOT_DETAILS_FOR_INTL_New_Flow',
  GET_BLOCK_DATES: 'GET_BLOCK_DATES',
  ON_SELECT_VARIANT: 'ON_SELECT_VARIANT',
  SAVE_PRODUCTDETAIL_TO_SHOW_VIEW: 'saveProductDetailToShowView',
  SHIPPING_DETAILS_FOR_INTL_WITH_DATE: 'shippingDetailsIntlWithDate',

  // The full-screen loader
  LOADER: 'loader',

  // The add-ons step
  ADDONS_FETCH: 'addons_fetch',
  ADDONS_QTY_UPDATE: 'addons_qty_update',
  ADDONS_FETCH_SUCCESS: 'addons_fetch_success',
  ADDONS_NOT_AVAILABLE: 'addon_not_available',
  RESET_ADDONS: 'reset_addons',

  // The cart
  CART_COUNT_FETCH_SUCCESS: 'cart_count_fetch_success',
  CART_ADDED_PRODUCTIDS: 'isAddedCartProductIds',
  UPDATE_CART: 'UPDATE_CART',

  // Recently viewed gifts
  RECENTLY_VIEWED_FETCH_SUCCESS: 'recently_viewed_fetch_success',
  PRODUCT_ATTRIBUTES_FETCH_SUCCESS: 'product_attributes_fetch_success',

  // The order strip and the start of the run
  FETCH_CONFORM_ORDER: 'fetch_confrom_order',
  IS_APP_OPEN: 'IS_APP_OPEN',

  // Store credit
  WALLET_INFO: 'WALLET_INFO',
  WALLLET_PRICE: 'WALLLET_PRICE',

  // The location gate
  SHOW_GATE_POP_UP: 'show_gate_pop_up',
  FIRST_VISIT: 'first_visit',
  OPENED_FROM_CLEVERTAP_INAPP: 'opened_from_clevertap_inapp',

  // App configuration
  SET_SPLASH_CONFIG: 'SET_SPLASH_CONFIG',
  APP_TRACKING_POPUP_SHOWN: 'APP_TRACKING_POPUP_SHOWN',
  UPDATE_SELECTED_TAB: 'UPDATE_SELECTED_TAB',
  UPDATE_APP_ICON: 'UPDATE_APP_ICON',
  storeCtAppSession: 'storeCtAppSession',
  STORE_CTAP_SESSION_ID: 'STORE_CTAP_SESSION_ID',

  // The campaign coupon
  SET_CAMPAIGN_CODE: 'SET_CAMPAIGN_CODE',
  SET_CAMPAIGN_COUPON_APPLIED: 'SET_CAMPAIGN_COUPON_APPLIED',

  // The shopper
  SET_LOGIN_STATUS: 'SET_LOGIN_STATUS',
  PREVIOUS_PAGE_NAME: 'PREVIOUS_PAGE_NAME',

  // Sent without any slice knowing them
  POPULAR_SEARCH_DATA_FETCHED: 'popular_search_data_fetched',

  // Retired; their texts stay taken
  FETCHING_GIFTS: 'fetching_gifts',
  GIFTS_FETCH_SUCCESS: 'gifts_fetch_success',
  FETCHING_MORE_ITEMS: 'fetching_more_items',
  LIST_TYPE_GIFTS: 'list_type_gifts',
  RESET_LIST_DATA: 'reset_list_data',
  SELECTED_SORT_POSITION: 'selected_sort_position',
  APPLY_SORT: 'apply_sort',
  SEARCHED_CITY_TEXT: 'searched_city_text',
  SUB_FILTER_SELECTED_POSITION: 'sub_filter_selected_position',
  FILTER_VARIENT_SELECTED: 'filter_varient_selected',
  FILTER_QUERY_SELECTED: 'filter_query_selected',
  CLEAR_SELECTED_FILTER: 'clear_selected_filter',
  FILTER_TAG: 'filter_tag',
  CLEAR_SORT_FILTER: 'clear_sort_filter',
  CLEAR_FILTER_DIALOG_VISIBILITY: 'hide_filter_dialog',
  CLEAR_APPLIED_FILTER: 'clear_applied_filter',
  CAN_LOAD_MORE_ADDRESS: 'can_load_more_address',
  LOCATION_DETAILS: 'location_details',
  INTERNATIONAL_CITY_WITH_IMAGE: 'international_city_with_image',
  SERVER_IMAGE_PATH: 'server_image_path',
  SHOW_SAFETY_BADGE: 'SHOW_SAFETY_BADGE',
  PERSONALIZED_IMAGE_DATA: 'personalized_image_data',
  ASSOCIATED_PRODUCT_DETAILS: 'associated_product_details',
  OFFERS_AVAILABLE: 'offers_available',
  SAME_SKU_PUSH_DD: 'same_sku_push_dd',

  // Ways of sending a request; no slice knows them
  GET: 'Get',
  POST: 'Post',
} as const;

/** What the login screen and the pop-ups of the home page tell the `login` slice. */
export const LoginActionConstants = {
  SET_TO_VALUE: 'SET_TO_VALUE',
  SET_FEEDBACK_VALUE: 'SET_FEEDBACK_VALUE',
  SET_RATING_VALUE: 'SET_RATING_VALUE',
  SET_MEDIA_VALUE: 'SET_MEDIA_VALUE',
  SET_SHOW_GOOGLE_POPUP: 'SET_SHOW_GOOGLE_POPUp',
} as const;

/** Outcomes of the account requests. */
export const MyAccountConstants = {
  CUSTOMER_ACCOUNT_NOT_EXISTS: 'CUSTOMER_ACCOUNT_NOT_EXISTS',
  CUSTOMER_ACCOUNT_EXISTS: 'CUSTOMER_ACCOUNT_EXISTS',
  CUSTOMER_NOT_EXISTS: 'CUSTOMER_NOT_EXISTS',
  CUSTOMER_EXISTS: 'CUSTOMER_EXISTS',
  MYORDER_EXISTS_RESPONSE: 'MYORDER_EXISTS_RESPONSE',
  MYORDER_RESPONSE_NOT_EXISTS: 'MYORDER_RESPONSE_NOT_EXISTS',
  SAVE_REMINDER_RESPONSE: 'SAVE_REMINDER_RESPONSE',
  SAVE_REMINDER_RESPONSE_NOT: 'SAVE_REMINDER_RESPONSE_NOT',
} as const;
