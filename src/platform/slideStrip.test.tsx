/** @jest-environment jsdom */
import { act } from 'react';
import { SlideStrip } from './slideStrip.web';

const { createRoot } = jest.requireActual('react-dom/client');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('the focus holds the strip and turns it to its slide, unless it is on the strip itself', async () => {
  // The strip scrolls to its current slide as soon as it is mounted, and jsdom has no such method
  // on elements.
  Element.prototype.scrollTo = () => undefined;
  const heard: unknown[] = [];
  const page = document.body.appendChild(document.createElement('div'));
  await act(async () =>
    createRoot(page).render(
      <SlideStrip
        slideWidth={300}
        margin={0}
        current={0}
        onHold={() => heard.push('held')}
        onRelease={(index) => heard.push(index)}
      >
        {['a', 'b'].map((name) => (
          <button key={name} type="button" />
        ))}
      </SlideStrip>,
    ),
  );
  const strip = page.firstElementChild as HTMLElement;
  // As Firefox has it
  strip.tabIndex = 0;
  act(() => strip.focus());
  act(() => void strip.dispatchEvent(new Event('scrollend', { bubbles: true })));
  // Focus on the strip itself only holds it. The end of the scroll then releases it at slide 0, as
  // 0 / 300 rounds to 0, and holds it again because the focus is still inside.
  expect(heard).toEqual(['held', 0, 'held']);
  heard.length = 0;
  act(() => page.querySelectorAll('button')[1]?.focus());
  // Leaving the strip releases it without a slide; the second button then turns it to index 1 and
  // holds it.
  expect(heard).toEqual([undefined, 1, 'held']);
});
