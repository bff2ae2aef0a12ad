// Sets up what all others stand on. Named imports are evaluated only when they are used.
import 'expo';
import { ignoreSystemFontSize } from '@/platform/fontScaling';

ignoreSystemFontSize();

// Loaded after the step above, which replaces what the screens import.
const { registerApp } = require('./registerApp') as typeof import('./registerApp');

registerApp();
