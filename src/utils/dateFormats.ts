export const MM_DD_YYYY_FORMAT = 'MM-DD-YYYY';
/** How servers and app write a delivery day. */
export const DD_MM_YYYY_FORMAT = 'DD-MM-YYYY';
export const YYYY_MM_DD = 'YYYY-MM-DD';
export const YYYY_MM_DD_HH_MM_SS = 'YYYY-MM-DD HH:mm:ss';
export const DD_MM_YYYY_hh_mm_A = 'DD/MM/YYYY/hh:mm A';
