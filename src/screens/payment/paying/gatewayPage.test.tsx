/*
 * Checks that payOnPage settles once, with `left`, when no code comes: after going back from the
 * opened page, and when the paying page has closed beforehand.
 */
import { act } from '@testing-library/react-native';
import { navigationRef } from '@/base/navigation';
import { type ScreenNavigation, useScreen } from '@/components/useScreen';
import { renderScreen } from '../../../../scripts/renderScreen';
import { payOnPage } from './gatewayPage';

let navigation: ScreenNavigation;
/**
 * Draws nothing; it only hands out the navigation object of PaymentPage, which stays usable after
 * that page has closed.
 */
const Paying = () => {
  navigation = useScreen<'PaymentPage'>().navigation;
  return null;
};

test.each([
  ['its page was left before the code of it had come', ['pay', 'back'], ['PaymentWV', 'PaymentPage']],
  ['the page that pays had closed before', ['back', 'pay'], ['main', 'main']],
])('a payment does not wait for ever: %s', async (_, steps, expected) => {
  const { route } = renderScreen(Paying, 'PaymentPage', {} as never);
  const ended = jest.fn();
  const names: unknown[] = [];
  for (const step of steps) {
    await act(async () => {
      if (step === 'back') navigationRef.goBack();
      else payOnPage(navigation, 'left', () => navigation.navigate('PaymentWV', {} as never)).then(ended);
    });
    // In the second case the name stays 'main', which shows that `open` was not called.
    names.push(route().name);
  }
  expect([names, ended.mock.calls]).toEqual([expected, [['left']]]);
});
