/*
 * Draws one place of a photo grid in one of three states: a photo that is there, a photo that is
 * being uploaded, or a free place to press. The tiles share one frame and keep no state of their
 * own. What they show and what a press does come from the grid, which picks the tile for a place.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred, outline } from '@/theme/layout';
import { pdpPersonalisationEntries as entries } from '@/theme/pdpPersonalisationEntries';
import { textStyle } from '@/theme/textStyle';
import { pictureAt, type Upload } from './uploading';

interface GivenPhotoProps {
  address: string;
  /** "photo 2" */
  name: string;
  /** Missing where photos are only looked at. */
  onRemove?: () => void;
}

/**
 * The name serves two labels: "photo 2" becomes "Your photo 2" for the picture and "Remove photo
 * 2" for the button. The hitSlop lets a touch just beside the small cross count as well.
 */
export const GivenPhoto = ({ address, name, onRemove }: GivenPhotoProps) => (
  <View style={styles.tile}>
    <Image
      source={pictureAt(address)}
      alt={`Your ${name}`}
      contentFit="cover"
      style={entries.photosInnerContainer}
    />
    {onRemove && (
      <Pressable
        role="button"
        aria-label={`Remove ${name}`}
        hitSlop={10}
        onPress={onRemove}
        style={entries.closeIconView}
      >
        <MaterialIcons aria-hidden name="close" size={18} color={Color.PRIMARY_BLACK} />
      </Pressable>
    )}
  </View>
);

export const PhotoOnItsWay = ({ upload: { file, sent, isOffline } }: { upload: Upload }) => {
  // The share that has been sent becomes whole percent: 0.456 gives 46.
  const percent = Math.round(sent * 100);
  // The tile is one accessible element, so a screen reader hears the progress and not the parts.
  // The picture comes from the picked file and can be seen before the upload is done. Without a
  // network the text changes, but aria-valuenow keeps the percent reached.
  return (
    <View accessible role="progressbar" aria-label="Upload" aria-valuenow={percent} style={styles.tile}>
      <Image source={file.uri} contentFit="cover" style={entries.photosInnerContainer} />
      <View style={[StyleSheet.absoluteFill, styles.veil]}>
        {isOffline ? (
          <MaterialIcons aria-hidden name="wifi-off" size={24} color={Color.PRIMARY_BLACK} />
        ) : (
          <ActivityIndicator color={Color.VLR_GREEN_NEW} />
        )}
        <Text style={textStyle.sPrimaryBlackMedium}>{isOffline ? 'No network' : `${percent}%`}</Text>
      </View>
    </View>
  );
};

interface FreePlaceProps {
  /** A photo is still needed here. */
  isMissing: boolean;
  onPress: () => void;
}

/**
 * The label is in the plural because one press may bring several photos. The later styles win, so
 * the red outline of a missing photo goes over the frame of the tile.
 */
export const FreePlace = ({ isMissing, onPress }: FreePlaceProps) => (
  <Pressable
    role="button"
    aria-label="Add photos"
    onPress={onPress}
    style={({ pressed }) => [styles.tile, isMissing && styles.missing, pressed && styles.pressed]}
  >
    <Image source={icons.imagePickerBg} contentFit="fill" style={entries.photosInnerContainer} />
  </Pressable>
);

/**
 * The veil is white at 80%, which leaves the picture faintly visible behind the text.
 */
const styles = StyleSheet.create({
  tile: { ...entries.photosOuterContainer, overflow: 'hidden' },
  veil: { ...centred, gap: 4, backgroundColor: 'rgba(255, 255, 255, 0.8)' },
  missing: outline(Color.ERROR_RED),
  pressed: { opacity: 0.6 },
});
