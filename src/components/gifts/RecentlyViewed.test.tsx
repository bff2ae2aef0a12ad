/*
 * Fills the real store with gifts, draws the strip and checks what a tap stores and hands on, and
 * when the strip appears at all.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Preferences } from '@/config/preferences';
import { ActionTypes } from '@/store/actionTypes';
import store from '@/store/store';
import { RecentlyViewed } from './RecentlyViewed';

/**
 * The ids are the first letters: "C", "R" and "M".
 */
const gifts = ['Cake', 'Roses', 'Mug'].map((productName) => ({ productId: productName[0], productName }));
const view = (payload: typeof gifts) =>
  act(() => {
    store.dispatch({ type: ActionTypes.RECENTLY_VIEWED_FETCH_SUCCESS, payload });
  });

// On the product page "C" is left out, so Roses moves from place 2 to place 1.
test.each([
  ['CART', undefined, 'Mug', 3, 'CP_RVBY_P3'],
  ['plp', undefined, 'Roses', 2, 'PLP_RVBY_P2'],
  ['plp~cakes', undefined, 'Roses', 2, '_RVBY_P2'],
  ['PdpPage', 'C', 'Roses', 1, 'PDP_RVBY_P1'],
])(
  'on %s a tap notes where the gift was found, then hands it on',
  async (from, productId, name, position, place) => {
    // Reads the preference during the call, which proves that it was written before the tap was
    // handed on.
    const onClick = jest.fn(async () =>
      expect(await Preferences.getItem(Preferences.MS_CATEGORY)).toBe(place),
    );
    view(gifts);
    render(
      <Provider store={store}>
        <RecentlyViewed
          from={from}
          productId={productId}
          widgetPosition={1}
          pageName="Other"
          onClick={onClick}
        />
      </Provider>,
    );
    fireEvent.press(screen.getByText(name));
    await waitFor(() => expect(onClick).toHaveBeenCalled());
    expect(onClick.mock.calls).toEqual([[gifts.find(({ productName }) => productName === name), position]]);
    // The strip does not wait for `onClick`, so a failed expectation inside it would go unnoticed
    // without this.
    await onClick.mock.results[0]?.value;
  },
);

test('the strip comes with the first gift that is not on show already', () => {
  // The store is shared with the tests above and still holds their gifts.
  view([]);
  render(
    <Provider store={store}>
      <RecentlyViewed from="PdpPage" productId="C" widgetPosition={3} pageName="PDP" />
    </Provider>,
  );
  const hasTitle = () => screen.queryByText(/Recently viewed by you/) !== null;
  // With no gift or just Cake nothing is left to show; Roses brings the strip.
  const seen = [0, 1, 2].map((count) => {
    view(gifts.slice(0, count));
    return hasTitle();
  });
  expect(seen).toEqual([false, false, true]);
  expect(screen.queryByText('Cake')).toBeNull();
});
