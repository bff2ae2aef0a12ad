/*
 * Renders the modal with a mocked alert and checks its two ways of being dismissed: a touch on the
 * backdrop and a request to close.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { showAlert } from '@/platform/alert';
import { SlideUpModal } from './SlideUpModal';

// Replaces the platform alert, so the message can be checked without showing one.
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

test('the back key closes the modal and says so; a tap beside its content does not', () => {
  const closeModal = jest.fn();
  render(
    <SlideUpModal isVisible closeModal={closeModal}>
      <Text>Offer</Text>
    </SlideUpModal>,
  );
  const backdrop = screen.getByTestId('backdrop');
  fireEvent(backdrop, 'responderRelease');
  expect(closeModal).not.toHaveBeenCalled();
  // React Native's Modal raises requestClose for Android's back key.
  fireEvent(backdrop, 'requestClose');
  expect(showAlert).toHaveBeenCalledWith('Modal has been closed.');
  expect(closeModal).toHaveBeenCalledTimes(1);
});
