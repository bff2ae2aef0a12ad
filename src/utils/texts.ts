import { randomBetween } from '@/base/randomBetween';

export const inFont = (font: string, text: string): string =>
  `<span style="font-family: ${font}; ">${text}</span>`;

/** For the HTML renderer, which knows the app's fonts only by their names. */
export const getHtmlMessage = (text: string): string => inFont('Roboto-Regular', text);

export const capitalizeFirstChar = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/** "same-day-DELIVERY" as "Same Day Delivery". */
export const getCapitalizedItemName = (item: string | { label: string }): string => {
  const name = typeof item === 'string' ? item : item.label;
  return name.replaceAll('-', ' ').toLowerCase().split(' ').map(capitalizeFirstChar).join(' ');
};

/** A background for a badge with the first letter of a name. */
export const random_bg_color = (): string =>
  `rgb(${randomBetween(0, 254)},${randomBetween(50, 199)},${randomBetween(0, 249)})`;
