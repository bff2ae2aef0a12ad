import { RecentlyViewed } from '@/components/gifts/RecentlyViewed';
import { AppConstant } from '@/config/constants';
import { useAppSelector } from '@/store/store';
import { usePdp, usePdpState } from '../pdpContext';
import { YouMayAlsoLike } from './YouMayAlsoLike';

/** Gifts that are like this one, those that others look at, and those that the shopper has seen. */
export const RelatedGifts = () => {
  const { handOffs } = usePdp();
  const asked = usePdpState(({ param }) => param.productId);
  // A link knows no id.
  const productId = useAppSelector(({ pdp }) => asked ?? pdp.productDetailsMain?.productId);
  const alike = useAppSelector(({ pdp }) => pdp.productYouMayAlsoLike) ?? [];
  const viewedByOthers = useAppSelector(({ pdp }) => pdp.whatOthersAreViewing) ?? [];
  return (
    <>
      {alike.length > 0 && <YouMayAlsoLike gifts={alike} widgetPosition={1} />}
      {viewedByOthers.length > 0 && <YouMayAlsoLike gifts={viewedByOthers} widgetPosition={2} />}
      <RecentlyViewed
        from={AppConstant.PdpPage}
        productId={productId}
        widgetPosition={3}
        pageName={AppConstant.CDP_PDP}
        onClick={(gift) => handOffs.openFromStrip(gift, 3)}
      />
    </>
  );
};
