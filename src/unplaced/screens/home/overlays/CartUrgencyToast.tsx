import type { LooseRecord } from '@/base/records';
import { SpeechBubble } from '@/screens/home/overlays/SpeechBubble';

interface CartUrgencyToastProps {
  cartMessageToast: LooseRecord;
  /** Told "CartWidget", by which it knows this tap from one on the cart's icon. */
  onPressCart: (from: string) => void;
}

/** Invites back to the cart, whose icon stands above its right end. */
export const CartUrgencyToast = ({ cartMessageToast, onPressCart }: CartUrgencyToastProps) => (
  <SpeechBubble
    message={cartMessageToast}
    fallback="Your cart is feeling missed"
    pointer="right"
    onPress={() => onPressCart('CartWidget')}
  />
);
