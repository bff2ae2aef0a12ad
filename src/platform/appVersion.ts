import { expo } from '../../app.json';

/** The version that these sources make. An installed app also knows it from its own package. */
export const appVersion = { name: expo.version, code: `${expo.android.versionCode}` };
