/** What people press with Space; a text box needs the key for itself. */
const PRESSED = ['checkbox', 'menuitemcheckbox', 'menuitemradio', 'option', 'radio', 'switch', 'tab'];

/** React Native Web lets Space press buttons alone; here it presses choices as well, and does not scroll the page. */
export const pressWithSpace = (): void =>
  document.addEventListener('keydown', (event) => {
    const { key, target, repeat } = event;
    if (key !== ' ' || !(target instanceof HTMLElement)) return;
    if (!PRESSED.includes(target.getAttribute('role') ?? '')) return;
    event.preventDefault();
    if (!repeat) target.click();
  });
