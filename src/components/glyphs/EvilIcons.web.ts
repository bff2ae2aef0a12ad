/*
 * Draws EvilIcons from a small font, fetching the whole set for other names.
 */
import few from '@/assets/glyphs/EvilIcons.json';
import { glyphSet } from './glyphSet';

const EvilIcons = glyphSet('few-EvilIcons', few, () => import('@expo/vector-icons/build/EvilIcons'));

export default EvilIcons;
