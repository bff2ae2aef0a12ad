/** An element of the page, for dialogs that stand for something outside the app. */
export const element = (tag: string, style: string, ...content: (Node | string)[]): HTMLElement => {
  const made = document.createElement(tag);
  made.style.cssText = style;
  // Strings are added as text, not as markup, so a name with "<" in it shows as written.
  made.append(...content);
  return made;
};

const button = (style: string, onPress: () => void, content: (Node | string)[]): HTMLElement => {
  // The given style comes last and so wins: a row gets its top border back after `border:0`.
  const made = element('button', `border:0;background:none;font:inherit;cursor:pointer;${style}`, ...content);
  made.onclick = onPress;
  return made;
};

/**
 * Items must not be falsy: `end` takes a missing item for a cancel, so choosing 0 or "" would
 * fail.
 */
interface Choice<Item> {
  title: string;
  hint?: string;
  items: Item[];
  rowStyle: string;
  draw: (item: Item) => HTMLElement[];
}

/** Lets the shopper choose in the browser what a phone's own dialog would ask. Fails when nothing is chosen. */
export const choose = <Item>({ title, hint, items, rowStyle, draw }: Choice<Item>): Promise<Item> =>
  new Promise((resolve, reject) => {
    const dialog = document.createElement('dialog');
    dialog.setAttribute('aria-label', title);
    dialog.style.cssText =
      'box-sizing:border-box;border:0;border-radius:16px;padding:24px 24px 12px;width:min(340px,90vw);' +
      'font:14px Inter-Regular, system-ui, sans-serif;color:#191A0B;box-shadow:0 12px 40px #00000033';
    // The dialog leaves the page first, so a close event that comes later finds it disconnected
    // and doesn't end it again.
    const end = (item?: Item): void => {
      dialog.remove();
      if (item) resolve(item);
      else reject(new Error('cancelled'));
    };
    const row = `width:100%;text-align:left;border-top:1px solid #E3E3E3;${rowStyle}`;
    dialog.append(
      element('h2', `margin:0 0 ${hint ? 4 : 12}px;font:600 18px Inter-SemiBold, system-ui`, title),
      ...(hint ? [element('p', 'margin:0 0 16px;color:#444444', hint)] : []),
      ...items.map((item) => button(row, () => end(item), draw(item))),
      button(
        'display:block;min-height:44px;margin-left:auto;padding:0 12px;color:#4C4D27;font-weight:600',
        () => end(),
        ['Cancel'],
      ),
    );
    // Escape
    dialog.addEventListener('close', () => dialog.isConnected && end());
    // Sheets of the app close when Escape is heard at the document. A key released in here must
    // not get that far, or it could close the sheet beneath too.
    dialog.addEventListener('keyup', (event) => event.stopPropagation());
    document.body.append(dialog);
    // A dialog can only be shown as a modal once it is in the page, so this follows the append.
    dialog.showModal();
  });
