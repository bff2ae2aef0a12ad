import type { ComponentType } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { fromBase64 } from '@/base/bytes';
import { lateComponent } from '../lateComponent';

interface FewGlyphs {
  /** By name. */
  codes: Record<string, number>;
  /** In Base64. */
  font: string;
}

interface GlyphProps {
  name?: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/**
 * A browser's form of a set of glyphs from `@expo/vector-icons`, whose font and table of names weigh 200 KB. Those that
 * pages name are at hand, from `scripts/makeFonts.mjs`; any other brings the whole set along.
 */
export const glyphSet = (
  family: string,
  { codes, font }: FewGlyphs,
  loadAll: () => Promise<{ default: unknown }>,
) => {
  document.fonts.add(new FontFace(family, new Uint8Array(fromBase64(font))));
  const AnyGlyph = lateComponent(async () => (await loadAll()).default as ComponentType<GlyphProps>);
  return (glyph: GlyphProps) => {
    const { name = '', size = 12, color, style, ...others } = glyph;
    const code = codes[name];
    if (name && !code) return <AnyGlyph {...glyph} />;
    return (
      <Text
        selectable={false}
        {...others}
        style={[
          { fontSize: size, color },
          style,
          { fontFamily: family, fontWeight: 'normal', fontStyle: 'normal' },
        ]}
      >
        {code && String.fromCodePoint(code)}
      </Text>
    );
  };
};
