import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { useAppSelector } from '@/store/store';
import { square } from '@/theme/layout';
import { CartBadge } from './CartBadge';
import { HeaderButton } from './HeaderButton';

/** The cart's icon of a header, with the number of gifts in the cart. */
export const CartButton = ({ disabled, onPress }: { disabled?: boolean; onPress?: () => void }) => {
  const count = useAppSelector(({ cartCount }) => cartCount.count);
  return (
    <HeaderButton name={count ? `Cart, ${count}` : 'Cart'} disabled={disabled} onPress={onPress}>
      <Image source={icons.cart} style={square(25)} />
      <CartBadge />
    </HeaderButton>
  );
};
