import type { LooseRecord } from '@/base/records';
import { GiftStrip } from '@/components/gifts/GiftStrip';
import { AppConstant } from '@/config/constants';
import { usePdp } from '../pdpContext';

const { PDP, CDP_PDP, you_may_also_like, what_others_viewing } = AppConstant;

/** The strips by their place on the page. */
const strips = {
  1: { title: you_may_also_like, tag: 'PDP_YML' },
  2: { title: what_others_viewing, tag: 'PDP_WOAV' },
};

interface YouMayAlsoLikeProps {
  gifts: LooseRecord[];
  widgetPosition: keyof typeof strips;
}

/** A strip of other gifts; a tap shows one in place of the present gift. */
export const YouMayAlsoLike = ({ gifts, widgetPosition }: YouMayAlsoLikeProps) => {
  const { handOffs } = usePdp();
  return (
    <GiftStrip
      {...strips[widgetPosition]}
      gifts={gifts}
      from={PDP}
      pageName={CDP_PDP}
      widgetPosition={widgetPosition}
      onClick={(gift) => handOffs.openFromStrip(gift, widgetPosition)}
    />
  );
};
