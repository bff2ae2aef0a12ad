import { TextInput } from 'react-native';

/** The system's text box, which keeps the caret in its place when its caller tidies what was typed. */
export const TextBox = TextInput;
