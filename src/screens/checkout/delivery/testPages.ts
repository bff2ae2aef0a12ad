import type { ScreenCall } from '@/base/navigation';
import { asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import type { ScreenNavigation } from '@/components/useScreen';
import { testNavigation } from '../../../../scripts/testNavigation';
import { CartAddressListModel } from '../../address/cartItem/cartAddressListModel';
import { UpdateAddressModel } from '../../address/form/updateAddressModel';
import type { ScreenModel } from '../../screenModel';
import { CardMessageTemplateModel } from '../messageCard/cardMessageTemplateModel';
import { DeliveryDetailsModel } from './deliveryDetailsModel';

const PAGES: Record<string, new (params: never, navigation: ScreenNavigation) => ScreenModel<object>> = {
  DeliveryAddress: DeliveryDetailsModel,
  UpdateAddressScreen: UpdateAddressModel,
  CartAddressListScreen: CartAddressListModel,
  CardMessageTemplate: CardMessageTemplateModel,
};

export interface OpenPage {
  model: ScreenModel<object>;
  /** The gift that the page shows, by the photo on it. */
  gift: string;
  /** Something is on its way, and the page takes no taps but "back". */
  isBusy: boolean;
  /** Its opener was told that all is saved. */
  isSaved: boolean;
}

/** The photo that a gift was made with: "Gift 3". */
export const photoOn = (picture: unknown): string =>
  decodeURIComponent(asText(picture).split('photo=')[1] ?? '');

const giftOf = ({ productInfo, productDataCT }: LooseRecord): string =>
  photoOn(asRecords(productInfo)[0]?.productImage ?? asRecord(asRecord(productDataCT).productImage).path);

/** The delivery page, and those that it leads to, one over the other. What else is opened leaves no trace. */
export const openPages = (): OpenPage[] => {
  const pages: OpenPage[] = [];
  const closeTop = (): void => {
    const top = pages.pop();
    top?.model.blur();
    top?.model.close();
    pages.at(-1)?.model.focus();
  };
  const open = (...[screen, given]: ScreenCall): void => {
    const Page = PAGES[screen];
    if (!Page) return;
    const params = asRecord(given);
    const page = { gift: giftOf(params), isBusy: false, isSaved: false } as OpenPage;
    const onResultReceived = params.onResultReceived as ((...result: unknown[]) => void) | undefined;
    const navigation = Object.assign(testNavigation().navigation, {
      isFocused: () => pages.at(-1) === page,
      goBack: closeTop,
      navigate: open,
      push: open,
    });
    page.model = new Page(
      {
        ...params,
        onResultReceived: (...result: unknown[]) => {
          page.isSaved = true;
          onResultReceived?.(...result);
        },
      } as never,
      navigation,
    );
    pages.at(-1)?.model.blur();
    pages.push(page);
    page.model.focus();
  };
  open('DeliveryAddress');
  return pages;
};
