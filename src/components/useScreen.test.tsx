/*
 * Mounts a bare page that leaks its navigation object, then uses that object while the page is
 * open, covered and closed.
 */
import { act } from '@testing-library/react-native';
import { renderScreen } from '../../scripts/renderScreen';
import { type ScreenNavigation, useScreen } from './useScreen';

/**
 * Outlives the page, so the test can still call it after the page has gone.
 */
let page: ScreenNavigation | undefined;
const Page = () => {
  page = useScreen<'WalletStatementScreen'>().navigation;
  return null;
};

test('who has closed a page is not led anywhere by what it still waited for', async () => {
  const { route } = renderScreen(Page, 'WalletStatementScreen');
  await act(async () => page?.navigate('CartScreen'));
  expect(route().name).toBe('CartScreen');
  // Covered, it may still lead on.
  await act(async () => page?.navigate('CountryCategorySelectionScreen'));
  expect(route().name).toBe('CountryCategorySelectionScreen');

  await act(async () => page?.popToTop());
  expect(route().name).toBe('main');
  // Stands for a late answer arriving at the closed page; the route must stay `main`.
  await act(async () => page?.navigate('CartScreen'));
  expect(route().name).toBe('main');
});
