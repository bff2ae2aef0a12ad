import { appWindow } from '@/platform/window';
import { centred, square } from './layout';

/** What the month grid of the date picker is made of: one seventh of its row, and the circle behind a day's number. */
export const monthCell = square((appWindow.width - 10) / 7);
export const dayMark = {
  ...centred,
  ...square(appWindow.width / 10),
  borderRadius: appWindow.width / 20,
} as const;
