/*
 * Hands the whole widget to a carousel and opens the gift that is tapped, with its category name
 * as the group and its category link as the address. When the list is missing or empty, only the
 * empty separator view is drawn.
 */
import { View } from 'react-native';
import { CustumCarousel } from '@/components/carousel/CustumCarousel';
import { homeStyles } from '@/theme/homeStyles';
import { useHome } from '../homeContext';
import type { HomeWidgetItem } from '../homeWidget';
import type { WidgetProps } from './widgetTaps';

/** A few gifts that today is for, as large as the window is wide. */
export const HomeGiftOfTheDayBanner = ({ widget }: WidgetProps) => {
  const { leadTo } = useHome();
  return (
    <View style={homeStyles.homeBannersSeparator}>
      {widget.list?.length ? (
        <CustumCarousel
          banners={widget}
          onClick={({ productId = '', category_Name, category_link }: HomeWidgetItem) =>
            leadTo.gift({ productId, group: category_Name, url: category_link })
          }
          crouselStyle={homeStyles.giftOfTheDay}
        />
      ) : null}
    </View>
  );
};
