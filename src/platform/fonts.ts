import { loadAsync } from 'expo-font';

/** Loads font files under the names by which styles ask for them. */
export const loadFonts = (files: Record<string, number>): Promise<void> => loadAsync(files);
