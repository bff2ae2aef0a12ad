/*
 * Shows the maintenance picture from the feature settings above the width of its container, and
 * opens the configured action when pressed. Both values are read live.
 */
import { Pressable, StyleSheet } from 'react-native';
import { asText } from '@/base/records';
import { useFeature } from '@/config/useFeature';
import { Image } from '@/platform/image';
import { openOutside } from '@/platform/links';

/** A banner while the payment is being worked on. */
export const DownTime = () => {
  const image = useFeature(({ appMaintenance }) => asText(appMaintenance.image));
  const action = useFeature(({ appMaintenance }) => asText(appMaintenance.action));
  // Without a picture there is no banner, even if an action is set.
  if (!image) return null;
  return (
    <Pressable
      role={action ? 'link' : undefined}
      aria-label="Payments are being worked on"
      onPress={() => action && openOutside(action)}
    >
      <Image source={image} contentFit="contain" style={styles.banner} />
    </Pressable>
  );
};

const styles = StyleSheet.create({ banner: { width: '100%', aspectRatio: 2 } });
