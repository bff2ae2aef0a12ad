/*
 * Draws MaterialIcons from a small font, and fetches the whole set for other names.
 */
import few from '@/assets/glyphs/MaterialIcons.json';
import { glyphSet } from './glyphSet';

const MaterialIcons = glyphSet(
  'few-MaterialIcons',
  few,
  () => import('@expo/vector-icons/build/MaterialIcons'),
);

export default MaterialIcons;
