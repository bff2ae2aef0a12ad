import { View } from 'react-native';
import { CustumCarousel } from '@/components/carousel/CustumCarousel';
import { appWindow } from '@/platform/window';
import { homeStyles } from '@/theme/homeStyles';
import { useHome } from '../homeContext';
import type { HomeWidget } from '../homeWidget';
import type { WidgetProps } from './widgetTaps';

/** Height to width of the pictures; the usual one when the layout does not say. */
const shapeOf = ({ height, width }: HomeWidget): number =>
  typeof height === 'number' && height > 0 && Number(width) > 0 ? height / Number(width) : 89 / 164;

/** Large offers that take turns, at the top of the page and further down. */
export const HomeOfferBannerLarge = ({ widget }: WidgetProps) => {
  const { leadTo } = useHome();
  return (
    <View style={homeStyles.homeBannersSeparator}>
      {widget.list?.length ? (
        <CustumCarousel
          banners={widget}
          onClick={leadTo.banner}
          crouselStyle={{ height: (appWindow.width - 64) * shapeOf(widget) }}
        />
      ) : null}
    </View>
  );
};
