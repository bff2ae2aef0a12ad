import type { ImageBackgroundProps, ImageProps, ImageSource } from 'expo-image';
import { type CSSProperties, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { onReconnect } from './reachability';

/** Pictures that come with the app are records, too. */
const addressOf = (source: ImageProps['source']): string => {
  const { uri } = (typeof source === 'string' ? { uri: source } : (source ?? {})) as ImageSource;
  return uri ?? '';
};

const maskSizes: Record<string, string> = { contain: 'contain', fill: '100% 100%' };

/** The colour shows through the shape of the picture, which itself lies beside its box. */
const dye = (address: string, colour: string, fit: string): CSSProperties => ({
  objectPosition: '-9999px',
  background: colour,
  mask: `url("${address}") center / ${maskSizes[fit] ?? 'cover'} no-repeat`,
});

const filling: CSSProperties = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' };

/** Keeps the browser's sign for a broken picture off the page, on which the element itself can still be found. */
const unseen: CSSProperties = { filter: 'opacity(0)' };

/** A picture without a network may come again; one that the shop does not have is not asked for forever. */
const RETRIES = 5;
const FIRST_PAUSE = 2000;

interface PictureProps {
  address: string;
  style: CSSProperties;
}

/** A browser does not ask again for a picture that did not come. */
const Picture = ({ address, style }: PictureProps) => {
  const [isMissing, setMissing] = useState(false);
  const [retries, setRetries] = useState(0);
  useEffect(() => {
    if (!isMissing) return;
    const retry = () => setRetries(retries + 1);
    const timer = retries < RETRIES ? setTimeout(retry, FIRST_PAUSE * 2 ** retries) : undefined;
    const endListening = onReconnect(retry);
    return () => {
      clearTimeout(timer);
      endListening();
    };
  }, [isMissing, retries]);
  return (
    <img
      key={retries}
      src={address}
      alt=""
      loading="lazy"
      draggable={false}
      onError={() => setMissing(true)}
      onLoad={() => setMissing(false)}
      style={{ ...filling, ...style, ...(isMissing && unseen) }}
    />
  );
};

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
      {address !== '' && (
        <Picture
          key={address}
          address={address}
          style={
            tintColor
              ? dye(address, `${tintColor}`, contentFit)
              : { objectFit: contentFit, objectPosition: `${contentPosition}` }
          }
        />
      )}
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
