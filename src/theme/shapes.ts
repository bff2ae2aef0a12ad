import { Color } from './color';

/** Rounds the two upper corners, as sheets that rise from the bottom edge have them. */
export const topCorners = (radius: number) => ({ borderTopLeftRadius: radius, borderTopRightRadius: radius });

/** Lifts a surface softly. Android draws the shadow from the elevation, the others from the rest. */
export const lifted = (elevation: number) => ({
  elevation,
  shadowColor: Color.BLACK,
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.08,
  shadowRadius: 2 * elevation,
});

/**
 * Fills the free room, but starts from its own size: its content's, or the height or width that stands beside
 * it. In a browser plain `flex` starts from nothing, and a banner in a page that scrolls would vanish.
 */
export const filling = { flex: 1, flexBasis: 'auto' } as const;
