import { requestCameraPermissionsAsync } from 'expo-image-picker';

/** Asks the shopper for the camera, where that is still open; whoever uses it finds the answer with the system. */
export const askForCamera = async (): Promise<void> => {
  await requestCameraPermissionsAsync();
};
