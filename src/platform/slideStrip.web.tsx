import { Children, type CSSProperties, type FocusEvent, useEffect, useRef } from 'react';
import type { SlideStripProps } from './slideStrip';

/** Nobody tells that a strip has come to rest when it did not move, nor older Safari at all. By then it has. */
const REST = 700;

const stripStyle: CSSProperties = {
  display: 'flex',
  overflowX: 'auto',
  overflowY: 'hidden',
  scrollSnapType: 'x mandatory',
  scrollbarWidth: 'none',
};
const slideStyle: CSSProperties = {
  display: 'flex',
  flexShrink: 0,
  scrollSnapAlign: 'center',
  scrollSnapStop: 'always',
};

/** The browser turns the strip by itself, by finger, mouse, wheel or key, and the app follows. */
export const SlideStrip = ({ children, slideWidth, margin, current, onHold, onRelease }: SlideStripProps) => {
  const strip = useRef<HTMLDivElement>(null);
  const isTouched = useRef(false);

  useEffect(() => {
    strip.current?.scrollTo({ left: current * slideWidth, behavior: 'smooth' });
  }, [current, slideWidth]);

  const follow = () => {
    if (!strip.current || isTouched.current) return;
    onRelease(Math.round(strip.current.scrollLeft / slideWidth));
    if (strip.current.contains(document.querySelector(':focus-visible'))) onHold();
  };
  /** Whoever comes to a slide by keys reads there. A tap gives it the focus, too. In Firefox the strip itself is a stop. */
  const followFocus = ({ target, currentTarget }: FocusEvent) => {
    if (!target.matches(':focus-visible')) return;
    if (target !== currentTarget)
      onRelease([...currentTarget.children].findIndex((slide) => slide.contains(target)));
    onHold();
  };
  const hold = () => {
    isTouched.current = true;
    onHold();
  };
  const letGo = () => {
    isTouched.current = false;
    setTimeout(follow, REST);
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only hears what happens to its slides
    <div
      ref={strip}
      onTouchStart={hold}
      onTouchEnd={letGo}
      onTouchCancel={letGo}
      onScrollEnd={follow}
      onFocus={followFocus}
      onBlur={() => onRelease()}
      style={{ ...stripStyle, paddingInline: margin }}
    >
      {Children.map(children, (slide) => (
        <div style={slideStyle}>{slide}</div>
      ))}
    </div>
  );
};
