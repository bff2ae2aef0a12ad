/*
 * Lines banners up in a row that scrolls sideways, one fixed-width box per banner.
 */
import { Image } from 'expo-image';
import { ScrollView, View } from 'react-native';
import { appWindow } from '@/platform/window';
/**
 * In a window of 390 a full-screen banner is 390 wide, any other 342, which leaves 48 for its
 * neighbour. `crouselStyle` comes last and can override both width and padding.
 */
export const CustumCarousel = ({ banners, crouselStyle }: any) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false}>
    {banners.list.map((b: any) => (
      <View
        key={b.banner_image_url}
        style={[
          {
            width: banners.isFullScreenBanner ? appWindow.width : appWindow.width - 48,
            paddingHorizontal: banners.isFullScreenBanner ? 16 : 6,
          },
          crouselStyle,
        ]}
      >
        <Image source={b.banner_image_url} style={{ flex: 1, borderRadius: 19 }} />
      </View>
    ))}
  </ScrollView>
);
