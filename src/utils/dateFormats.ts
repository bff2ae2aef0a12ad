import { MONTHS, WEEKDAYS } from '@/base/clockTime';

export const MM_DD_YYYY_FORMAT = 'MM-DD-YYYY';
/** How servers and app write a delivery day. */
export const DD_MM_YYYY_FORMAT = 'DD-MM-YYYY';
export const yyyy_MM_dd_FORMAT = 'yyyy-MM-dd';
export const DD_MM_YYYY_BACK_SLASH = 'DD/MM/YYYY';
export const YYYY_MM_DD_HH_mm_ss_SSSZ = "YYYY-MM-DD HH:mm:ss.SSS'Z'";
export const YYYY_MM_DD = 'YYYY-MM-DD';
export const YYYY_MM_DD_HH_MM_SS = 'YYYY-MM-DD HH:mm:ss';
export const DD_MM_YYYY_hh_mm_a = 'DD/MM/YYYY hh:mm A';
export const DD_MM_YYYY_hh_mm_A = 'DD/MM/YYYY/hh:mm A';
export const ddd_MMM_DD = 'ddd, MMM DD';

const capitals = (word: string): string => word.slice(0, 3).toUpperCase();

export const dayName = WEEKDAYS;
export const shortDayNameCaps = WEEKDAYS.map(capitals);
export const shortMonthNameCaps = MONTHS.map(capitals);
