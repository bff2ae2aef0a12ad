/** What people press with Space; a text box needs the key for itself. */
const PRESSED = ['checkbox', 'menuitemcheckbox', 'menuitemradio', 'option', 'radio', 'switch', 'tab'];

/** Of several choices one is taken. */
const GROUP = '[role="radiogroup"], [role="tablist"]';
const CHOICE = '[role="radio"], [role="tab"]';

const STEPS: Record<string, number | undefined> = {
  ArrowRight: 1,
  ArrowDown: 1,
  ArrowLeft: -1,
  ArrowUp: -1,
};

const choicesOf = (group: Element): HTMLElement[] =>
  [...group.querySelectorAll<HTMLElement>(CHOICE)].filter(
    // One that can't be chosen is no place to go to.
    (choice) => choice.closest(GROUP) === group && choice.tabIndex >= 0,
  );

const isTaken = (choice: Element): boolean =>
  choice.getAttribute('aria-checked') === 'true' || choice.getAttribute('aria-selected') === 'true';

/** In a grid up and down lead to the next line. */
const findInNextLine = (choices: HTMLElement[], from: HTMLElement, step: number): HTMLElement | undefined => {
  const start = from.getBoundingClientRect();
  const distances = choices.map((choice) => {
    const { left, top } = choice.getBoundingClientRect();
    const isBeyond = (top - start.top) * step > start.height / 2;
    return isBeyond ? Math.hypot(left - start.left, top - start.top) : Number.POSITIVE_INFINITY;
  });
  const shortest = Math.min(...distances);
  return Number.isFinite(shortest) ? choices[distances.indexOf(shortest)] : undefined;
};

const findNext = (choices: HTMLElement[], from: HTMLElement, key: string): HTMLElement | undefined => {
  const step = STEPS[key];
  if (!step) return undefined;
  const inNextLine =
    key === 'ArrowDown' || key === 'ArrowUp' ? findInNextLine(choices, from, step) : undefined;
  return inNextLine ?? choices[choices.indexOf(from) + step];
};

let isTabbing = false;

/** A group is one stop on the way through a page: the Tab key leaves it, and arrows lead through it. */
const leaveGroup = (choices: HTMLElement[], from: HTMLElement): void => {
  const passed = choices.filter((choice) => choice !== from);
  const places = passed.map((choice) => choice.getAttribute('tabindex'));
  for (const choice of passed) choice.tabIndex = -1;
  // By then the browser has moved the focus.
  setTimeout(() => {
    passed.forEach((choice, index) => {
      choice.setAttribute('tabindex', places[index] ?? '0');
    });
  });
};

const takeKey = (event: KeyboardEvent): void => {
  const { key, target, repeat } = event;
  if (key === 'Tab') {
    isTabbing = true;
    setTimeout(() => {
      isTabbing = false;
    });
  }
  if (!(target instanceof HTMLElement)) return;
  if (key === ' ' && PRESSED.includes(target.getAttribute('role') ?? '')) {
    event.preventDefault();
    if (!repeat) target.click();
    return;
  }
  const group = target.matches(CHOICE) && target.closest(GROUP);
  if (!group) return;
  const choices = choicesOf(group);
  if (key === 'Tab') leaveGroup(choices, target);
  const next = findNext(choices, target, key);
  if (!next) return;
  event.preventDefault();
  next.focus();
};

/** Whoever comes into a group begins with the choice that is taken. */
const enterGroup = ({ target, relatedTarget }: FocusEvent): void => {
  if (!isTabbing || !(target instanceof HTMLElement)) return;
  const group = target.matches(CHOICE) && target.closest(GROUP);
  if (group && !group.contains(relatedTarget as Node | null)) choicesOf(group).find(isTaken)?.focus();
};

/** React Native Web lets Space press buttons alone, and makes each choice a stop of the Tab key. */
export const pressChoicesByKeys = (): void => {
  // Text boxes keep their keys from whatever stands around them.
  document.addEventListener('keydown', takeKey, { capture: true });
  document.addEventListener('focusin', enterGroup);
};
