import { appWindow } from '@/platform/window';
import { Color } from './color';

/** Pieces that many style records are made of. */

export const row = { flexDirection: 'row', alignItems: 'center' } as const;
export const rowApart = { ...row, justifyContent: 'space-between' } as const;
export const centred = { alignItems: 'center', justifyContent: 'center' } as const;

export const square = (side: number) => ({ width: side, height: side });

export const outline = (borderColor: string) => ({ borderWidth: 1, borderColor });

/** Room for a finger around a small control, which nothing beside it gives way to. Browsers know no `hitSlop`. */
export const tapRoom = { margin: -12, padding: 12 };

/** The left and the right half of a field that two boxes share. */
export const roundedLeft = (radius: number) => ({
  borderRadius: radius,
  borderTopRightRadius: 0,
  borderBottomRightRadius: 0,
});
export const roundedRight = (radius: number) => ({
  borderRadius: radius,
  borderTopLeftRadius: 0,
  borderBottomLeftRadius: 0,
});

/** Keeps the foot of a screen clear of the system's bar. */
export const aboveBottomBar = { marginBottom: appWindow.bottomBar };

/** A thin line below a row of a list. */
export const underlined = { borderBottomWidth: 1, borderBottomColor: Color.DIVIDER };
