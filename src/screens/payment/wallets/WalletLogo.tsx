import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { square } from '@/theme/layout';

const LOGOS: Record<string, typeof icons.paytm> = { Paytm: icons.paytm, Mobikwik: icons.mobikwik };

/** The sign of a wallet that can be linked; nothing for others. */
export const WalletLogo = ({ wallet }: { wallet: string }) =>
  LOGOS[wallet] && (
    <Image source={LOGOS[wallet]} accessibilityLabel={wallet} contentFit="contain" style={square(48)} />
  );
