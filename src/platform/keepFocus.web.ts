/**
 * For a view whose parts are tapped while a text box has the focus. A browser takes the focus away when the finger
 * comes down, and what the box shows while it has the focus would be gone before the tap counts. Only another text box
 * takes the focus over.
 */
export const keepFocus: object = {
  onMouseDown: (event: MouseEvent) => {
    if (!(event.target as Element).matches('input, textarea')) event.preventDefault();
  },
};
