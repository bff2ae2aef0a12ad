/*
 * Stacks the blocks that gather what an order needs: the twin gifts, the place, the days, and then
 * either the personal texts or the free card. Each block reads the store for itself and draws
 * nothing, or a substitute, when its data is not there. Place, days and personal texts go through
 * `Section`, which dims them when the gift is out of stock and keeps a failure while drawing
 * inside that one section.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { useAppSelector } from '@/store/store';
import { isExpressProduct, isInternationalProduct } from '@/utils/productKinds';
import { isSameSku } from '@/utils/twinGifts';
import type { BlockName } from '../blocks';
import { usePdp } from '../pdpContext';
import { AnimatedTooltip } from './AnimatedTooltip';
import { Band } from './Band';
import { DeliveryAndShipping } from './DeliveryAndShipping';
import { DeliveryBlock } from './DeliveryBlock';
import { FreeCard } from './FreeCard';
import { PageBlock } from './PageBlock';
import { PersonalizedInfo } from './PersonalizedInfo';
import { SameSku } from './SameSku';
import { useIsInStock } from './useIsInStock';
import { Waiting } from './Waiting';

/** A gift that is out of stock shows what it would ask for, but takes nothing. */
const Section = ({ name, children }: { name: BlockName; children: ReactNode }) => {
  // The boundary sits inside the block, so a failure replaces the children alone, and the others
  // on the page stay as they are.
  const isInStock = useIsInStock();
  return (
    <PageBlock name={name} style={!isInStock && styles.dimmed}>
      <ErrorBoundary
        name={`product ${name}`}
        instead={(retry) => <LoadFailed part="This part of the page" onRetry={retry} />}
      >
        {children}
      </ErrorBoundary>
    </PageBlock>
  );
};

const Twins = () => {
  const isPair = useAppSelector(({ pdp }) => isSameSku(pdp.productDetailsMain));
  // The tooltip is for a shopper who looks at the slower twin; on the express gift itself it is
  // left out.
  const isFasterOnOffer = useAppSelector(
    ({ pdp }) => pdp.expressSkuEnabled && !isExpressProduct(pdp.productDetailsMain),
  );
  if (!isPair) return null;
  return (
    <>
      <PageBlock name="twin">
        <SameSku />
        {isFasterOnOffer && <AnimatedTooltip />}
      </PageBlock>
      <Band />
    </>
  );
};

const Days = () => {
  const { loads } = usePdp();
  // This is the pincode within `locationDetails`, not the `pinCode` that the place field reads, so
  // the field can name a place while this block is still empty.
  const hasPlace = useAppSelector(({ pdp }) => Boolean(pdp.locationDetails?.pincode));
  const hasFailed = useAppSelector(
    // Abroad the sheet loads them, and offers to try again.
    ({ pdp }) => Boolean(pdp.failedLoads.dates) && !isInternationalProduct(pdp.productDetailsMain),
  );
  // Only an express gift has to wait for `shippingDetails`; any other goes straight on to the
  // choice of a day.
  const hasDays = useAppSelector(
    ({ pdp }) => pdp.shippingDetails !== undefined || !isExpressProduct(pdp.productDetailsMain),
  );
  const isLoading = useAppSelector(({ loader }) => loader.isLoading);
  if (!hasPlace) return null;
  // Failure is asked before `hasDays`. The other way round, an express gift whose load failed
  // would show nothing once loading ends, with no way to try again.
  if (hasFailed) return <LoadFailed part="The delivery days" onRetry={loads.loadOffer} />;
  if (!hasDays) return isLoading && <Waiting widths={['40%', '100%', '100%']} lineHeight={40} />;
  return (
    <>
      <DeliveryBlock />
      <Band />
    </>
  );
};

/** All that an order needs to know: where the gift goes, when it arrives, and what makes it personal. */
export const DeliveryArea = () => {
  const goesToPlace = useAppSelector(({ pdp }) =>
    Boolean(pdp.productDetails?.shippingDisplayOptions?.showPincodeOrCity),
  );
  // A missing list and an empty one both give false, and the free card then takes this place.
  const isPersonal = useAppSelector(({ pdp }) =>
    Boolean(pdp.productDetails?.personalizedInfo?.personalizedOptions?.length),
  );
  return (
    <>
      <Twins />
      {goesToPlace && (
        <Section name="place">
          <DeliveryAndShipping />
          <Band />
        </Section>
      )}
      <Section name="days">
        <Days />
      </Section>
      {isPersonal ? (
        <Section name="personal">
          <PersonalizedInfo />
        </Section>
      ) : (
        <PageBlock name="card">
          <FreeCard />
        </PageBlock>
      )}
    </>
  );
};

const styles = StyleSheet.create({ dimmed: { opacity: 0.5, pointerEvents: 'none' } });
