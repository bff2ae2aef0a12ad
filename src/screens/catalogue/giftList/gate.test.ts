import { HashMap } from '@/base/hashMap';
import { newLocationDetails } from '@/base/location';
import { ServiceApiForR2 } from '@/network/serviceApi';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { startListShop } from './testLists';

let world: Awaited<ReturnType<typeof startListShop>>;
beforeAll(async () => {
  world = await startListShop();
});
afterAll(() => world.shop.close());

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

const save = (catalogID: string, pincode: string, cityName: string) => {
  const place = { ...newLocationDetails(), catalogID, pincode, cityName };
  store.dispatch(PdpAction.updateLocationAndPinCode(place, new HashMap([[catalogID, place]])));
};

test('the shop asks once by itself where gifts go, and not over another screen', async () => {
  const asksSoon = { isAutoPopupOn: true, isAutoGateEnabledOnPLP: true, autoTriggerLock: 20 };
  const visit = async (isPatient: boolean) => {
    world.shop.faults.add({
      operation: `/lantern/v1${ServiceApiForR2.locationLockConfigDataPlatform}`,
      kind: 'fail',
      reply: { android: asksSoon, ios: asksSoon },
    });
    const { list, went, leave } = world.openList({ productCategoryId: 'cakes', catalogId: 'india' });
    await world.rest();
    if (!isPatient) list.onBlur();
    await pause(60);
    leave();
    return went;
  };
  expect(await visit(false)).toEqual([]);
  expect(await visit(true)).toMatchObject([
    [
      'navigate',
      'GateMainViewScreen',
      { paramsInfo: { catalogId: 'india', pageName: 'plp', categoryName: 'Cakes' } },
    ],
  ]);
  expect(await visit(true)).toEqual([]);
});

test('abroad the list shows what there is for the chosen city, also after a change', async () => {
  save('uk', 'LON', 'London');
  const { list, went, leave } = world.openList({ productCategoryId: 'uk/gifts', catalogId: 'uk' });
  await world.rest();
  save('uk', 'MAN', 'Manchester');
  list.pages.loadMore();
  await world.rest();
  list.gate.backToPlp({ isRefresh: true, intl: true, countryChanged: false });
  await world.rest();
  save('uae', 'DXB', 'Dubai');
  list.gate.backToPlp({ isRefresh: true, intl: true, countryChanged: true });
  await world.rest();
  const asked = world.asked
    .slice(-4)
    .map((query) => ['geoId', 'page', 'pincode'].map((name) => query.get(name)));
  expect(asked).toEqual([
    ['uk', '0', 'LON'],
    ['uk', '1', 'LON'],
    ['uk', '0', 'MAN'],
    ['uae', '0', 'DXB'],
  ]);
  list.gate.handleLocation(true, '560038');
  expect(went).toEqual([['navigate', 'main', { screen: 'Home' }]]);
  leave();
});
