/*
 * Mounts the product page's sheets for price, offer terms, variants, combos and add-ons side by
 * side, each bound by its `name` to the one `sheets` object of the page context. Nothing here
 * opens a sheet: other code calls `sheets.open` with a name and, where the sheet needs it, a
 * value. That value reaches the body through the child function. The row pressed in
 * `ProductCombo`, for example, opens 'comboPart' with `{ part, index }`, which is spread here into
 * the props of `ProductComboPopup`.
 */
import InfoModulePopUp from '@/components/sheets/InfoModulePopUp';
import { PageSheet } from '@/components/sheets/PageSheet';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { String } from '@/config/texts';
import { usePdp } from '../pdpContext';
import { OffersModulePopUp } from './OffersModulePopUp';
import { PreviewMRPView } from './PreviewMRPView';
import { ProductCombo } from './ProductCombo';
import { ProductComboPopup } from './ProductComboPopup';
import { ProductVariantPopUp, SecondLevelVariantPopUp } from './ProductVariantPopUp';

/** The sheets about price, offers, variants, combos and add-ons. */
export const PDPBottomPopUp = () => {
  const { sheets } = usePdp();
  // `ProductCombo` draws its own title with a close button, and the add-on body is handed a
  // `handleClose`, so these two go with `hasCross={false}`.
  return (
    <>
      <PageSheet sheets={sheets} name="price" label="Price Details">
        {() => <PreviewMRPView />}
      </PageSheet>
      <PageSheet sheets={sheets} name="offerTerms" label="Terms & Conditions">
        {(terms) => <OffersModulePopUp offersText={terms} />}
      </PageSheet>
      <PageSheet sheets={sheets} name="flavours" label="Flavours">
        {() => (
          <ErrorBoundary name="product flavours">
            <ProductVariantPopUp />
          </ErrorBoundary>
        )}
      </PageSheet>
      <PageSheet sheets={sheets} name="kinds" label={String.selectAType}>
        {() => <SecondLevelVariantPopUp />}
      </PageSheet>
      <PageSheet sheets={sheets} name="combo" label="Modify Your Order" hasCross={false}>
        {() => (
          <ErrorBoundary name="product combo">
            <ProductCombo />
          </ErrorBoundary>
        )}
      </PageSheet>
      <PageSheet sheets={sheets} name="comboPart" label="Modify Your Order">
        {(chosen) => <ProductComboPopup {...chosen} />}
      </PageSheet>
      <PageSheet sheets={sheets} name="addOnInfo" label="Add-ons Details" hasCross={false}>
        {(info) => <InfoModulePopUp info={info} handleClose={() => sheets.close('addOnInfo')} />}
      </PageSheet>
    </>
  );
};
