/** Sums are made in whole paise; replies carry rupees. */
export const inRupees = (paise: number): number => paise / 100;
