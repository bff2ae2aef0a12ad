import { NativeModules, Platform } from 'react-native';

const reader = Platform.OS === 'android' ? NativeModules.SMSAUTOREAD : undefined;

/**
 * Codes from text messages that have just come. On iOS the keyboard offers them, which is why a field for codes says
 * what it is for.
 */
export const smsCode = {
  canRead: Boolean(reader),
  /** The code of the next message that carries one; "" when none can be had. */
  next: async (_signal: AbortSignal): Promise<string> =>
    reader ? `${(await reader.initializeMessage()) ?? ''}` : '',
};
