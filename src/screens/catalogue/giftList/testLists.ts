import { runValues } from '@/base/runValues';
import { FeatureControl } from '@/config/featureControl';
import { addressesOn, settings } from '@/config/settings';
import { setTime } from '../../../../scripts/testClock';
import { testNavigation } from '../../../../scripts/testNavigation';
import { type Shop, startShop } from '../../../../shop/server';
import { GiftListModel } from './giftListModel';
import type { GiftListParams } from './records';

const LIST = '/vantor/v1/productList';

/** For tests: a running shop, and lists that are opened in it. */
export const startListShop = async () => {
  setTime('2027-03-01T10:00:00+05:30');
  const shop: Shop = await startShop();
  Object.assign(settings, addressesOn(shop.origin));
  runValues.host = `${shop.origin}/platform`;
  FeatureControl.setR2Configuration({ plp: { page: true }, searchPage: { page: true } });

  /** The queries of all lists that were asked for. */
  const asked: URLSearchParams[] = [];
  let listsToCome = 0;
  const { fetch } = globalThis;
  globalThis.fetch = (address, init) => {
    const [path = '', query] = `${address}`.split('?');
    if (!path.endsWith(LIST)) return fetch(address, init);
    asked.push(new URLSearchParams(query));
    listsToCome += 1;
    return fetch(address, init).finally(() => {
      listsToCome -= 1;
    });
  };

  const open = new Set<GiftListModel>();
  const isLoading = (list: GiftListModel): boolean => {
    const { showProgress, loading } = list.store.getState();
    return showProgress || loading;
  };

  /** Waits until the last list has been taken in, also one that nobody wants any more. */
  const rest = async (): Promise<void> => {
    for (let quiet = 0; quiet < 2; quiet = listsToCome || [...open].some(isLoading) ? 0 : quiet + 1)
      await new Promise((resolve) => setTimeout(resolve, 2));
  };

  /** Opens a list; `went` has each way out of it that was taken. */
  const openList = (params: GiftListParams) => {
    const { navigation, went } = testNavigation();
    const list = new GiftListModel(params, navigation);
    open.add(list);
    list.focus();
    const leave = (): void => {
      open.delete(list);
      list.blur();
      list.close();
    };
    return { list, went, leave, state: () => list.store.getState() };
  };

  return { shop, asked, rest, openList };
};

export const idsOf = (gifts: { productId?: string }[]) => gifts.map(({ productId }) => productId);
