import addNewReminderBg from './icons/AddNewReminderBg.svg';
import appSplashScreen from './icons/App_Splash_Screen.svg';
import addSquare from './icons/add-square.svg';
import alarm from './icons/alarm.svg';
import arrowBack from './icons/arrow_back.svg';
import balloon1 from './icons/Balloon1.svg';
import activeGift from './icons/BottomTab/active-gift.svg';
import activeUserSquare from './icons/BottomTab/active-user-square.svg';
import activeVlrLogo from './icons/BottomTab/active-vlr-logo.svg';
import tabGift from './icons/BottomTab/tab-gift.svg';
import tabGlobal from './icons/BottomTab/tab-global.svg';
import tabUserSquare from './icons/BottomTab/tab-user-square.svg';
import tabVlrLogo from './icons/BottomTab/tab-vlr-logo.svg';
import blueBox from './icons/blueBox.svg';
import box from './icons/box.svg';
import boxOpenBlue from './icons/box-open-blue.svg';
import boxOpenGreen from './icons/box-open-green.svg';
import boxOpenGrey from './icons/box-open-grey.svg';
import boxTickGreen from './icons/box-tick-green.svg';
import boxTickGrey from './icons/box-tick-grey.svg';
import building from './icons/building.svg';
import buyNow from './icons/buyNow.svg';
import cake from './icons/cake.svg';
import calendarDelivery from './icons/calendarDelivery.svg';
import call from './icons/call.svg';
import callUs from './icons/callUs.svg';
import card from './icons/card.svg';
import care from './icons/care.svg';
import cart from './icons/cart.svg';
import cartGreySeparator from './icons/cartGreySeparator.svg';
import cartSavingsBg from './icons/cartSavingsBg.svg';
import chatWithUs from './icons/chatWithUs.svg';
import checked from './icons/checked.svg';
import clearSearch from './icons/clear_search.svg';
import clipboardTick from './icons/clipboard-tick.svg';
import clipboardTickGreen from './icons/clipboard-tick-green.svg';
import clipboardTickRed from './icons/clipboard-tick-red.svg';
import clock from './icons/clock.svg';
import contacts from './icons/contacts.svg';
import contactUs from './icons/contactUs.svg';
import copy from './icons/copy.svg';
import corporatePage from './icons/corporate-page.svg';
import countries from './icons/countries.svg';
import crossIcon from './icons/cross_icon.svg';
import dateBg from './icons/Date_Bg.svg';
import deleteBlack from './icons/deleteBlack.svg';
import description from './icons/description.svg';
import discount from './icons/discount.svg';
import edit from './icons/edit.svg';
import editReminder from './icons/editReminder.svg';
import email from './icons/email.svg';
import emptyCart from './icons/empty-cart.svg';
import emptyList from './icons/empty-list.svg';
import eye from './icons/eye.svg';
import eyeOff from './icons/eye-off.svg';
import failed from './icons/failed.svg';
import filter from './icons/filter.svg';
import fiveStar from './icons/fiveStar.svg';
import flame from './icons/flame.svg';
import giftFinderTitleIcon from './icons/giftFinderTitleIcon.svg';
import happyCustomer from './icons/happyCustomer.svg';
import homeTrusted from './icons/homeTrusted.svg';
import imagePickerBg from './icons/imagePicker-bg.svg';
import indiaFlag from './icons/india-flag.svg';
import infocircle from './icons/infocircle.svg';
import infoIcon from './icons/infoIcon.svg';
import likeTag from './icons/like-tag.svg';
import location from './icons/location.svg';
import locationFilled from './icons/location-filled.svg';
import locationMissing from './icons/locationMissing.svg';
import apple from './icons/loginIcons/apple.svg';
import facebook from './icons/loginIcons/facebook.svg';
import google from './icons/loginIcons/google.svg';
import messageQuestion from './icons/message-question.svg';
import messages from './icons/messages.svg';
import messageTemplate from './icons/messageTemplate.svg';
import microphone from './icons/microphone.svg';
import mobile from './icons/mobile.svg';
import noResults from './icons/no-results.svg';
import nonVeg from './icons/non-veg.svg';
import noStar from './icons/noStar.svg';
import notDeliverable from './icons/not-deliverable.svg';
import notificationFavorite from './icons/notification-favorite.svg';
import offline from './icons/offline.svg';
import oneTwoStar from './icons/one-twoStar.svg';
import orderFailed from './icons/order-failed.svg';
import orderPlaced from './icons/order-placed.svg';
import pncFeedbackBgImage from './icons/PncFeedbackBGImage.svg';
import acceptedCards from './icons/payments/accepted-cards.svg';
import amex from './icons/payments/amex.svg';
import amexCardCvv from './icons/payments/amex_card_cvv.svg';
import anyUpi from './icons/payments/any_upi.svg';
import cardCvv from './icons/payments/card_cvv.svg';
import cardNew from './icons/payments/card_new.svg';
import creditCard from './icons/payments/credit-card.svg';
import diner from './icons/payments/diner.svg';
import discover from './icons/payments/discover.svg';
import googlepay from './icons/payments/googlepay.svg';
import jcb from './icons/payments/jcb.svg';
import laser from './icons/payments/laser.svg';
import maestro from './icons/payments/maestro.svg';
import master from './icons/payments/master.svg';
import mobikwik from './icons/payments/mobikwik.svg';
import netBanking from './icons/payments/net-banking.svg';
import payLater from './icons/payments/pay-later.svg';
import paytm from './icons/payments/paytm.svg';
import phonepay from './icons/payments/phonepay.svg';
import rupay from './icons/payments/rupay.svg';
import upi from './icons/payments/upi.svg';
import visa from './icons/payments/visa.svg';
import wallet from './icons/payments/wallet.svg';
import pdpMandatoryPopup from './icons/pdp_mandatory_popup.svg';
import pebbleWallet from './icons/pebbleWallet.svg';
import prepareGift from './icons/prepareGift.svg';
import productPlaceholder from './icons/product-placeholder.svg';
import productUnavailable from './icons/product-unavailable.svg';
import quickSearch from './icons/quickSearch.svg';
import reminderBg from './icons/ReminderBg.svg';
import raiseQueryLogo from './icons/raise_query_logo.svg';
import rectangle from './icons/rectangle.svg';
import rotateLeft from './icons/rotate-left.svg';
import rupee from './icons/rupee.svg';
import star from './icons/Star.svg';
import sameDayIcon from './icons/sameDayIcon.svg';
import savings from './icons/savings.svg';
import searchIcon from './icons/search_icon.svg';
import secure from './icons/secure.svg';
import share from './icons/share.svg';
import shopBlue from './icons/shop-blue.svg';
import shopGreen from './icons/shop-green.svg';
import shopGrey from './icons/shop-grey.svg';
import shopIcon from './icons/shopIcon.svg';
import sort from './icons/sort.svg';
import starEmpty from './icons/star-empty.svg';
import starFilled from './icons/star-filled.svg';
import starHalf from './icons/star-half.svg';
import success from './icons/success.svg';
import surge from './icons/surge.svg';
import threeFourStar from './icons/three-fourStar.svg';
import topCurveCart from './icons/top_curve_cart.svg';
import trash from './icons/trash.svg';
import truckFastBlue from './icons/truck-fast-blue.svg';
import truckFastGreen from './icons/truck-fast-green.svg';
import truckFastGrey from './icons/truck-fast-grey.svg';
import unchecked from './icons/unchecked.svg';
import user from './icons/user.svg';
import userEdit from './icons/user_edit.svg';
import veg from './icons/veg.svg';
import video from './icons/video.svg';
import vlrLogo from './icons/vlr-logo.svg';
import vlrName from './icons/vlr-name.svg';
import vlrBlackLogo from './icons/vlrBlackLogo.svg';
import walletIcon from './icons/walletIcon.svg';
import warning from './icons/warning.svg';
import warning2 from './icons/warning-2.svg';

/** The app's own pictures, for `Image`. Those of one colour take its `tintColor`. */
export const icons = {
  addNewReminderBg,
  addSquare,
  alarm,
  appSplashScreen,
  arrowBack,
  balloon1,
  blueBox,
  box,
  boxOpenBlue,
  boxOpenGreen,
  boxOpenGrey,
  boxTickGreen,
  boxTickGrey,
  building,
  buyNow,
  cake,
  calendarDelivery,
  call,
  callUs,
  card,
  care,
  cart,
  cartGreySeparator,
  cartSavingsBg,
  chatWithUs,
  checked,
  clearSearch,
  clipboardTick,
  clipboardTickGreen,
  clipboardTickRed,
  clock,
  contacts,
  contactUs,
  copy,
  corporatePage,
  countries,
  crossIcon,
  dateBg,
  deleteBlack,
  description,
  discount,
  edit,
  editReminder,
  email,
  emptyCart,
  emptyList,
  failed,
  eye,
  eyeOff,
  filter,
  fiveStar,
  flame,
  giftFinderTitleIcon,
  happyCustomer,
  homeTrusted,
  imagePickerBg,
  indiaFlag,
  infocircle,
  infoIcon,
  likeTag,
  location,
  locationFilled,
  locationMissing,
  messageQuestion,
  messages,
  messageTemplate,
  microphone,
  mobile,
  nonVeg,
  noResults,
  noStar,
  notDeliverable,
  notificationFavorite,
  offline,
  oneTwoStar,
  orderFailed,
  orderPlaced,
  pdpMandatoryPopup,
  pebbleWallet,
  pncFeedbackBgImage,
  prepareGift,
  productPlaceholder,
  productUnavailable,
  quickSearch,
  raiseQueryLogo,
  rectangle,
  reminderBg,
  rotateLeft,
  rupee,
  sameDayIcon,
  savings,
  searchIcon,
  secure,
  share,
  shopBlue,
  shopGreen,
  shopGrey,
  shopIcon,
  sort,
  star,
  starEmpty,
  starFilled,
  starHalf,
  success,
  surge,
  threeFourStar,
  topCurveCart,
  trash,
  truckFastBlue,
  truckFastGreen,
  truckFastGrey,
  unchecked,
  user,
  userEdit,
  veg,
  video,
  vlrBlackLogo,
  vlrLogo,
  vlrName,
  walletIcon,
  warning,
  warning2,
  activeGift,
  activeUserSquare,
  activeVlrLogo,
  tabGift,
  tabGlobal,
  tabUserSquare,
  tabVlrLogo,
  apple,
  facebook,
  google,
  acceptedCards,
  amex,
  amexCardCvv,
  anyUpi,
  cardCvv,
  cardNew,
  creditCard,
  diner,
  discover,
  googlepay,
  jcb,
  laser,
  maestro,
  master,
  mobikwik,
  netBanking,
  payLater,
  paytm,
  phonepay,
  rupay,
  upi,
  visa,
  wallet,
};
