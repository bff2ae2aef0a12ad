import Courgette from '@expo-google-fonts/courgette/400Regular/Courgette_400Regular.ttf';
import faces from '@/assets/fonts.json';
import { loadFonts } from '@/platform/fonts.web';

/** Latin letters that hardly an English text has come in a file of their own. */
const MORE_LETTERS = 'U+100-24F, U+1E00-1EFF';

const inTwoParts = Object.entries(faces).map(([name, { most, more }]) => [
  name,
  [{ address: more, letters: MORE_LETTERS }, { address: most }],
]);

/** A phone brings the whole fonts along; here a first visit waits for them. `scripts/makeFonts.mjs` makes these. */
export const loadAppFonts = (): Promise<void> =>
  loadFonts({ ...Object.fromEntries(inTwoParts), 'Courgette-Regular': [{ address: Courgette }] });
