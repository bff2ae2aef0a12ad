/*
 * Shows one upload as a line of text above a bar, both worked out afresh from the Upload it is
 * given.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import type { Upload } from './uploading';

const textOf = ({ isPreparing, isOffline }: Upload, percent: number): string => {
  // Preparing is asked first, so a file that is still being prepared without a network is not said
  // to be waiting for one.
  if (isPreparing) return 'Preparing…';
  return isOffline ? 'Waiting for the network…' : `Uploading… ${percent}%`;
};

/** How far an upload has come. */
export const UploadProgress = ({ upload }: { upload: Upload }) => {
  // One rounded number serves the text, the bar and the screen reader, so they agree: 0.254 gives
  // 25 in all three.
  const percent = Math.round(upload.sent * 100);
  return (
    <View accessible role="progressbar" aria-label="Upload" aria-valuenow={percent} style={styles.box}>
      <Text numberOfLines={1} style={textStyle.sGrey5}>
        {textOf(upload, percent)}
      </Text>
      <View style={styles.track}>
        <View style={[styles.bar, { width: `${percent}%` }]} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { gap: 6 },
  track: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: Color.GREY_3 },
  bar: { height: 4, borderRadius: 2, backgroundColor: Color.VLR_GREEN_NEW },
});
