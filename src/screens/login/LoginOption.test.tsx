/*
 * Checks that the heading line and the Apple button come and go together, with Apple as the one
 * provider switched on.
 */
import { render, screen } from '@testing-library/react-native';
import { appleSignIn } from '@/platform/appleSignIn';
import { testNavigation } from '../../../scripts/testNavigation';
import { LoginOption } from './LoginOption';
import { LoginModel } from './loginModel';

test.each([true, false])('Apple alone is offered where the phone knows it: %s', (isSupported) => {
  // Has to happen before the render, because `LoginOption` reads `isSupported` while it draws.
  jest.replaceProperty(appleSignIn, 'isSupported', isSupported);
  const login = new LoginModel({ navigation: testNavigation().navigation, params: {} });
  render(<LoginOption login={login} socialLoginStatus={{ enableAppleLogIn: true }} />);
  expect(screen.queryAllByText('or Login with')).toHaveLength(isSupported ? 1 : 0);
  expect(screen.queryAllByRole('button')).toHaveLength(isSupported ? 1 : 0);
});
