/*
 * Draws alerts and short notices with plain page elements in a browser. An alert is a modal
 * `dialog` that stays until one of its buttons is pressed, so the list needs at least one; a
 * notice takes no answer and goes by itself.
 */
import type { AlertButton } from './alert';

const FONT = '14px Inter-Regular, system-ui, sans-serif';

const element = (tag: string, style: string, text = ''): HTMLElement => {
  const made = document.createElement(tag);
  made.style.cssText = style;
  // Set as text, so markup in a message shows as letters.
  made.textContent = text;
  return made;
};

export const showAlert = (title: string, message = '', buttons: AlertButton[] = [{ text: 'OK' }]): void => {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title || message);
  dialog.style.cssText =
    `box-sizing:border-box;border:0;border-radius:16px;padding:24px;width:min(320px,86vw);font:${FONT};` +
    'color:#191A0B;box-shadow:0 12px 40px #00000033';
  if (title) dialog.append(element('h2', 'font:600 16px Inter-SemiBold, system-ui;margin:0 0 8px', title));
  if (message) dialog.append(element('p', 'margin:0;line-height:1.45;color:#444444', message));
  const row = element('div', 'display:flex;justify-content:flex-end;gap:8px;margin-top:20px');
  for (const { text, onPress } of buttons) {
    const button = element(
      'button',
      `min-height:44px;padding:0 16px;border:0;border-radius:8px;background:#F2F3E8;color:#4C4D27;font:${FONT};` +
        'font-weight:600;cursor:pointer',
      text,
    );
    button.onclick = () => {
      // Goes before the handler runs, so an alert that the handler opens does not stand over this
      // one. Once out of the page, `isConnected` is false and the close listener cannot bring it
      // back.
      dialog.remove();
      onPress?.();
    };
    row.append(button);
  }
  dialog.append(row);
  // Escape closes a dialog, at the latest when pressed again, and nobody would hear that it has gone.
  dialog.addEventListener('close', () => dialog.isConnected && dialog.showModal());
  // Escape is the dialog's; a sheet beneath must not close on it.
  dialog.addEventListener('keyup', (event) => event.stopPropagation());
  // `showModal` throws for a dialog that is not in the document.
  document.body.append(dialog);
  dialog.showModal();
};

export const showNotice = (text: string): void => {
  const notice = element(
    'div',
    'position:fixed;left:50%;bottom:80px;transform:translateX(-50%);box-sizing:border-box;width:max-content;' +
      'max-width:min(440px, 92vw);padding:12px 20px;border-radius:24px;text-align:center;' +
      `background:#333333;color:#FFFFFF;font:${FONT};z-index:9999`,
    text,
  );
  notice.setAttribute('role', 'status');
  document.body.append(notice);
  // Each notice has its own timer, so two within 2000 ms lie over each other at the same place.
  setTimeout(() => notice.remove(), 2000);
};
