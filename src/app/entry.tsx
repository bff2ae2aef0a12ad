// Sets up what all others stand on. Named imports are evaluated only when they are used.
import 'expo';
import { afterFirstPaint } from '@/platform/firstPaint';
import { ignoreSystemFontSize } from '@/platform/fontScaling';
import { makeStylesLate } from '@/platform/lateStyles';

afterFirstPaint(() => {
  ignoreSystemFontSize();
  makeStylesLate();
  // Loaded after the steps above, which replace what the screens import.
  const { registerApp } = require('./registerApp') as typeof import('./registerApp');
  registerApp();
});
