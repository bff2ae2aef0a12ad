/*
 * A group of rows of two kinds: InfoCards open a page to read and show while it is awaited, and
 * plain CardViews open the corporate sheet or start the sharing of feedback.
 */
import { icons } from '@/assets/icons';
import { String } from '@/config/texts';
import { useAccount } from '../accountContext';
import { servicePage } from '../infoPages';
import { CardView } from './CardView';
import { InfoCard } from './InfoCard';
import { MenuGroup } from './MenuGroup';

/**
 * Made once, outside the component, as are the two pages below. InfoCard compares the awaited page
 * with its own by identity, so an object built anew on each render would no longer match the one
 * that was opened.
 */
const decor = servicePage(
  'Birthday/ Wedding Decor',
  'appinfo/weddings-n-events?pageType=services',
  '/services/weddings-n-events',
);
const partner = servicePage('Become A Partner', 'appinfo/become-a-partner', '/info/become-a-partner');
const franchise = servicePage(
  'Start An VLR Franchise',
  'appinfo/franchise-programme',
  '/info/franchise-programme',
);

/** For everybody, with an account or without. */
export const Enquiries = () => {
  const { sheets, shareFeedback } = useAccount();
  return (
    <MenuGroup heading={String.Enquiries}>
      <InfoCard page={decor} imagePath={icons.balloon1} />
      <CardView
        title="Corporate Gifts/ Bulk Orders"
        imagePath={icons.building}
        onPress={() => sheets.open('corporate')}
      />
      <InfoCard page={partner} imagePath={icons.shopIcon} />
      <InfoCard page={franchise} imagePath={icons.vlrBlackLogo} />
      <CardView title="Share App Feedback" imagePath={icons.likeTag} onPress={shareFeedback} />
    </MenuGroup>
  );
};
