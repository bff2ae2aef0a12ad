/*
 * Swaps the native web view for a bare element, so its events can be fired by hand.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { WebPage } from './WebPage';

const WebView = 'WebView' as unknown as ComponentType;
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

test.each(['renderProcessGone', 'contentProcessDidTerminate'])(
  'a page that the system has ended can be opened again: %s',
  (event) => {
    render(<WebPage source={{ uri: 'https://shop.example/terms' }} />);
    // Loads first, so the failure hits a page that is already shown.
    fireEvent(screen.UNSAFE_getByType(WebView), 'load');
    fireEvent(screen.UNSAFE_getByType(WebView), event);
    expect(screen.UNSAFE_queryByType(WebView)).toBeNull();
    fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
    // Throws when there is no web view, which makes this line the check.
    screen.UNSAFE_getByType(WebView);
  },
);
