import { Children, type CSSProperties, type MouseEvent, useEffect, useRef } from 'react';
import type { SlideStripProps } from './slideStrip';

/** Nobody tells that a strip has come to rest when it did not move, nor older Safari at all. By then it has. */
const REST = 700;

/** Pixels after which a mouse means to drag. */
const DRAG = 10;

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

/** The browser turns the strip by itself, by finger, wheel or key, and the app follows. */
export const SlideStrip = ({ children, slideWidth, margin, current, onHold, onRelease }: SlideStripProps) => {
  const strip = useRef<HTMLDivElement>(null);
  const isTouched = useRef(false);
  const pressedAt = useRef(0);

  useEffect(() => {
    strip.current?.scrollTo({ left: current * slideWidth, behavior: 'smooth' });
  }, [current, slideWidth]);

  const follow = () => {
    if (strip.current && !isTouched.current) onRelease(Math.round(strip.current.scrollLeft / slideWidth));
  };
  const hold = () => {
    isTouched.current = true;
    onHold();
  };
  const letGo = () => {
    isTouched.current = false;
    setTimeout(follow, REST);
  };
  /** A browser scrolls by finger, not by mouse, and takes the end of the drag for a tap on the slide. */
  const turnByMouse = (click: MouseEvent) => {
    const moved = click.clientX - pressedAt.current;
    // A key clicks, too, at no place.
    if (!click.detail || Math.abs(moved) < DRAG) return;
    click.stopPropagation();
    strip.current?.scrollBy({ left: -Math.sign(moved) * slideWidth, behavior: 'smooth' });
  };

  return (
    <div
      ref={strip}
      onPointerDown={({ clientX }) => {
        pressedAt.current = clientX;
      }}
      onClickCapture={turnByMouse}
      onTouchStart={hold}
      onTouchEnd={letGo}
      onTouchCancel={letGo}
      onScrollEnd={follow}
      style={{ ...stripStyle, paddingInline: margin }}
    >
      {Children.map(children, (slide) => (
        <div style={slideStyle}>{slide}</div>
      ))}
    </div>
  );
};
