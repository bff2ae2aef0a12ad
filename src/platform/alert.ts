import { Alert, Platform, ToastAndroid } from 'react-native';

export interface AlertButton {
  text: string;
  /** How an iPhone sets it apart from others. */
  style?: 'cancel' | 'destructive';
  onPress?: () => void;
}

/** The system's own dialog. */
export const showAlert = (title: string, message = '', buttons: AlertButton[] = [{ text: 'OK' }]): void =>
  Alert.alert(title, message, buttons, { cancelable: false });

/** One line that the system shows for a moment; a dialog where the system has no such line. */
export const showNotice = (text: string): void => {
  if (Platform.OS === 'android') ToastAndroid.show(text, ToastAndroid.SHORT);
  else showAlert(text);
};
