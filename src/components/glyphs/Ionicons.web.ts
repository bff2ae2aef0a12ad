/*
 * Draws Ionicons from a small font, fetching the whole set for other names.
 */
import few from '@/assets/glyphs/Ionicons.json';
import { glyphSet } from './glyphSet';

const Ionicons = glyphSet('few-Ionicons', few, () => import('@expo/vector-icons/build/Ionicons'));

export default Ionicons;
