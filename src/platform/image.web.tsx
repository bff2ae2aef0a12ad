import type { ImageBackgroundProps, ImageProps, ImageSource } from 'expo-image';
import type { CSSProperties } from 'react';
import { StyleSheet, View } from 'react-native';

/** Pictures that come with the app are records, too. */
const addressOf = (source: ImageProps['source']): string => {
  const { uri } = (typeof source === 'string' ? { uri: source } : (source ?? {})) as ImageSource;
  return uri ?? '';
};

const maskSizes: Record<string, string> = { contain: 'contain', fill: '100% 100%' };

const dye = (address: string, colour: string, fit: string): CSSProperties => ({
  background: colour,
  mask: `url("${address}") center / ${maskSizes[fit] ?? 'cover'} no-repeat`,
});

const filling: CSSProperties = { position: 'absolute', width: '100%', height: '100%' };

/** A picture is one element in a box. The image package makes more of it, and draws each picture three times. */
export const Image = ({
  source,
  contentFit = 'cover',
  contentPosition = 'center',
  tintColor,
  accessibilityLabel,
  style,
  ...others
}: ImageProps) => {
  const address = addressOf(source);
  return (
    <View
      role={accessibilityLabel ? 'img' : undefined}
      aria-label={accessibilityLabel}
      {...others}
      style={[styles.box, style]}
    >
      {address !== '' &&
        (tintColor ? (
          <div style={{ ...filling, ...dye(address, `${tintColor}`, contentFit) }} />
        ) : (
          <img
            key={address}
            src={address}
            alt=""
            loading="lazy"
            draggable={false}
            style={{ ...filling, objectFit: contentFit, objectPosition: `${contentPosition}` }}
          />
        ))}
    </View>
  );
};

export const ImageBackground = ({ style, imageStyle, children, ...picture }: ImageBackgroundProps) => (
  <View style={style}>
    <Image {...picture} style={[StyleSheet.absoluteFill, imageStyle]} />
    {children}
  </View>
);

export const loadAhead = (addresses: string[]): void => {
  for (const address of addresses) document.createElement('img').src = address;
};

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
