import { Platform } from 'react-native';

/**
 * The `keyboardDismissMode` of a page with a field: the keyboard goes when the page is dragged. A browser calls every
 * scroll a drag, also that of a list which gets shorter while somebody types, and the field would lose the focus.
 */
export const keyboardDismissal = Platform.OS === 'web' ? 'none' : 'on-drag';
