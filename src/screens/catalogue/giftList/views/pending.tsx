/*
 * Draws the pictures of a carousel in a row that scrolls sideways, next to a component that
 * renders nothing whatever it is given.
 */
import { Image } from 'expo-image';
import { ScrollView } from 'react-native';
import { appWindow } from '@/platform/window';
export const RecentlyViewed = (_: object) => null;
/**
 * The caller's style comes last, so it can override the width, margin and radius.
 */
export const CustumCarousel = ({ banners, onClick, crouselStyle }: any) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false}>
    {banners.list.map((b: any) => (
      <Image
        key={b.banner_image_url}
        source={b.banner_image_url}
        style={[{ width: appWindow.width - 48, margin: 5, borderRadius: 8 }, crouselStyle]}
      />
    ))}
  </ScrollView>
);
