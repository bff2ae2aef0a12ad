import type { ScreenNavigation } from '@/components/useScreen';

const WAYS = [
  'navigate',
  'push',
  'replace',
  'reset',
  'goBack',
  'pop',
  'popTo',
  'popToTop',
  'dispatch',
  'setParams',
];

/** A navigator that goes nowhere; `went` has each way that was taken: `['navigate', 'Pdp', { param }]`. */
export const testNavigation = () => {
  const went: unknown[][] = [];
  const ways = WAYS.map((name) => [name, (...where: unknown[]) => void went.push([name, ...where])]);
  const questions = { isFocused: () => true, canGoBack: () => true, addListener: () => () => undefined };
  const navigation = { ...Object.fromEntries(ways), ...questions };
  return { navigation: navigation as ScreenNavigation, went };
};
