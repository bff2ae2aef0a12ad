import { icons } from '@/assets/icons';
import { String } from '@/config/texts';
import { useAccount } from '../accountContext';
import type { ServicePage } from '../infoPages';
import { CardView } from './CardView';
import { MenuGroup } from './MenuGroup';

const decor: ServicePage = {
  title: 'Birthday/ Wedding Decor',
  urlEndPoint: 'appinfo/weddings-n-events?pageType=services',
  path: '/services/weddings-n-events',
};
const partner: ServicePage = {
  title: 'Become A Partner',
  urlEndPoint: 'appinfo/become-a-partner',
  path: '/info/become-a-partner',
};
const franchise: ServicePage = {
  title: 'Start An VLR Franchise',
  urlEndPoint: 'appinfo/franchise-programme',
  path: '/info/franchise-programme',
};

/** For everybody, with an account or without. */
export const Enquiries = () => {
  const { openService, sheets, shareFeedback } = useAccount();
  return (
    <MenuGroup heading={String.Enquiries}>
      <CardView title={decor.title} imagePath={icons.balloon1} onPress={() => openService(decor)} />
      <CardView
        title="Corporate Gifts/ Bulk Orders"
        imagePath={icons.building}
        onPress={() => sheets.open('corporate')}
      />
      <CardView title={partner.title} imagePath={icons.shopIcon} onPress={() => openService(partner)} />
      <CardView
        title={franchise.title}
        imagePath={icons.vlrBlackLogo}
        onPress={() => openService(franchise)}
      />
      <CardView title="Share App Feedback" imagePath={icons.likeTag} onPress={shareFeedback} />
    </MenuGroup>
  );
};
