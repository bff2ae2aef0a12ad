import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import { Color } from '@/theme/color';
import { Dimen } from '@/theme/dimen';

export type GlyphName = ComponentProps<typeof MaterialIcons>['name'];

interface FieldGlyphProps {
  name?: GlyphName;
  color?: string;
  size?: number;
}

/** The small glyph at either end of a field, where one is named. */
export const FieldGlyph = ({ name, color = Color.LIGHT_BLACK, size = Dimen.dimen_20 }: FieldGlyphProps) =>
  name && <MaterialIcons aria-hidden name={name} color={color} size={size} />;
