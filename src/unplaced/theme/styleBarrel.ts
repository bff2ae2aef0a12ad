/** Every style sheet under its own name. A screen that needs one or two takes them from their files, and loads less. */

// biome-ignore-all assist/source/organizeImports: the sheets load in this order
export { categoryStyle } from '@/theme/categoryStyle';
export { giftStyle } from '@/theme/giftStyle';
export { dialogStyle } from '@/theme/dialogStyle';
export { filterStyle } from '@/theme/filterStyle';
export { commonComponentStyle } from '@/theme/commonComponentStyle';
export { addressStyle } from '@/theme/addressStyle';
export { pdpStyles } from '@/theme/pdpStyles';
export { checkoutStyle } from './checkoutStyle';
export { homeStyles } from '@/theme/homeStyles';
export { searchStyles } from '@/theme/searchStyles';
export { lazyPayStyle } from './lazyPayStyle';
export { raiseQueryStyles } from './raiseQueryStyles';
export { splashStyles } from '@/theme/splashStyles';
export { calenderStyle } from '@/theme/calenderStyle';
export { textStyle } from '@/theme/textStyle';
export { loginStyles } from '@/theme/loginStyles';
export { addOnsStyle } from './addOnsStyle';
export { myAccountStyle } from '@/theme/myAccountStyle';
export { netBankPaymentStyle } from './netBankPaymentStyle';
export { videoPlayStyle } from './videoPlayStyle';
export { tsParent } from '@/theme/textStyle';
export { commonStyle } from '@/theme/commonStyle';
export { productInfoModalStyles } from '@/theme/productInfoModalStyles';
export { noProductFoundStyles } from '@/theme/noProductFoundStyles';
export { gateStyles } from '@/theme/gateStyles';
