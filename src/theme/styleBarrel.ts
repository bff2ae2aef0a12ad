/** Every style sheet under its own name. A screen that needs one or two takes them from their files, and loads less. */

// biome-ignore-all assist/source/organizeImports: the sheets load in this order
export { categoryStyle } from './categoryStyle';
export { giftStyle } from './giftStyle';
export { dialogStyle } from './dialogStyle';
export { filterStyle } from './filterStyle';
export { commonComponentStyle } from './commonComponentStyle';
export { addressStyle } from './addressStyle';
export { pdpStyles } from './pdpStyles';
export { checkoutStyle } from './checkoutStyle';
export { homeStyles } from './homeStyles';
export { searchStyles } from './searchStyles';
export { lazyPayStyle } from './lazyPayStyle';
export { raiseQueryStyles } from './raiseQueryStyles';
export { splashStyles } from './splashStyles';
export { calenderStyle } from './calenderStyle';
export { textStyle } from './textStyle';
export { loginStyles } from './loginStyles';
export { addOnsStyle } from './addOnsStyle';
export { myAccountStyle } from './myAccountStyle';
export { netBankPaymentStyle } from './netBankPaymentStyle';
export { videoPlayStyle } from './videoPlayStyle';
export { tsParent } from './textStyle';
export { commonStyle } from './commonStyle';
export { productInfoModalStyles } from './productInfoModalStyles';
export { noProductFoundStyles } from './noProductFoundStyles';
export { gateStyles } from './gateStyles';
