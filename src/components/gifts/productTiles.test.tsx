/*
 * Draws tiles of gifts from plain records and compares the texts on them, in their order, with the
 * expected ones. Prices, badges and ratings come first, for two shapes of record and for gifts
 * that lack some of these. Then follows buying from a tile, which hangs on a switch in
 * `FeatureControl` that the tests of that group share. The last test looks for the labels that
 * only a screen reader tells.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { FeatureControl } from '@/config/featureControl';
import { GiftItem } from './GiftItem';
import { GiftItemHorizontal } from './GiftItemHorizontal';

// `beforeAll` waits for the promise of `loadFont`, so the font is settled before the first tile is
// drawn.
beforeAll(MaterialIcons.loadFont);

/** All texts on show in their order, without the glyphs of icon fonts. */
const texts = (): string[] =>
  screen
    .UNSAFE_getAllByType(Text)
    .map((text) => [text.props.children].flat().join(''))
    .filter((text) => text && !/^[\uE000-\uF8FF]$/.test(text));

/**
 * Only "bestseller" has a look; "new", which some gifts below carry too, has none on purpose.
 */
const looks = {
  bestseller: { description: 'Bestseller', 'background-color': '737530', 'text-color': 'FFFFFF' },
};

// Each row is a name, a gift and its texts. 18.76 is rounded to 19, and 123456 is grouped the
// Indian way as 1,23,456. Ratings show from a count of 100 on, not at 99, and 1500 becomes 1.5K.
// With "new" in front, "bestseller" does not show either, although it has a look.
test.each([
  [
    'of the content platform',
    {
      brandName: 'Red Roses',
      productName: 'FL-100',
      price: { price: 1, listPrice: 1299, mrp: 1599, percentSaved: 18.76 },
      rating: { ratingValue: 4.3, ratingCount: 1500 },
      productAttributes: ['bestseller', 'new'],
    },
    ['Red Roses', '₹1,599', '₹1,299', ' 19% OFF', 'Bestseller', '4.3', ' | ', '1.5K'],
  ],
  [
    'without a reduction',
    { productName: 'Cake', price: { listPrice: 123456, mrp: 200000, percentSaved: 0 } },
    ['Cake', '₹1,23,456'],
  ],
  [
    'with few ratings, and with a badge that has no look',
    {
      brandName: 'Cake',
      rating: { ratingValue: 4.3, ratingCount: 99 },
      productAttributes: ['new', 'bestseller'],
    },
    ['Cake'],
  ],
  [
    'with the best rating',
    { brandName: 'Cake', rating: { ratingValue: 5, ratingCount: 100 } },
    ['Cake', ' 5', ' | ', '100'],
  ],
  [
    'without a price and a rating',
    { brandName: 'Cake', price: { listPrice: 0 }, rating: { ratingValue: 0, ratingCount: 500 } },
    ['Cake'],
  ],
])('a gift %s', (_, listItem, shown) => {
  // With `isR2` the selling price is `listPrice` and the struck one `mrp`, so the `price: 1` of
  // the first row must not appear.
  render(<GiftItem isR2 listItem={listItem} productAttrs={looks} />);
  expect(texts()).toEqual(shown);
});

test('a gift of the classic shop reads the same in the grid and in a strip', () => {
  // The rating stands inside `review` and beside it, so the one record serves a tile that reads
  // either place.
  const gift = {
    productName: 'Red Roses',
    price: { price: 1299, listPrice: 1599, percentSaved: 12.5 },
    review: { ratingValue: 4, reviewCount: 100 },
    ratingValue: 4,
    reviewCount: 100,
  };
  const shown = ['Red Roses', '₹1,599', '₹1,299', '13% OFF', '4', '|', '100'];
  // Only words and order have to agree between the two tiles, not the spaces around them.
  const trimmed = () => texts().map((text) => text.trim());
  render(<GiftItem listItem={gift} />);
  expect(trimmed()).toEqual(shown);
  // `screen` stands for the latest drawing, so the texts of the grid's tile do not mix with these.
  render(<GiftItemHorizontal listItem={gift} />);
  expect(trimmed()).toEqual(shown);

  // The reduction is known, the old price is not.
  render(<GiftItemHorizontal listItem={{ price: { price: 0, mrp: 99, percentSaved: 100 } }} />);
  // A price of 0 is told here, while the grid's gift with a `listPrice` of 0 above shows none.
  expect(trimmed()).toEqual(['₹0', '100% OFF']);
});

describe('buying from a tile', () => {
  const rakhi = { productId: 'R1', brandName: 'Rakhi', primaryCategoryId: 'COURIER', isRakhiProduct: true };
  const setSwitch = (plpAddToCartEnable: boolean) => act(() => FeatureControl.change({ plpAddToCartEnable }));
  // The switch outlives a test, and the last one here leaves it off.
  beforeEach(() => setSwitch(true));

  test('a rakhi is bought once, without opening it', () => {
    const open = jest.fn();
    const add = jest.fn();
    const tile = (added: string) => (
      <GiftItem
        listItem={rakhi}
        isFrom="plp"
        addedProductIds={[{ productId: added, isFrom: 'plp' }]}
        onClick={open}
        onClickAddToCart={add}
      />
    );
    render(tile('R2'));
    fireEvent.press(screen.getByText('ADD TO CART'));
    // The tile hands over the gift alone, without the tap's event.
    expect(add.mock.calls).toEqual([[rakhi]]);

    // Now the gift itself is in the cart: its button changes its text, and a tap on it neither
    // adds again nor opens the gift.
    screen.rerender(tile('R1'));
    fireEvent.press(screen.getByText('In Your Cart'));
    expect(add).toHaveBeenCalledTimes(1);
    expect(open).not.toHaveBeenCalled();

    fireEvent.press(screen.getByText('Rakhi'));
    expect(open.mock.calls).toEqual([[rakhi]]);
  });

  // Each row differs in one point from the rakhi that can be bought, so each condition is tested
  // by itself.
  test.each([
    ['on the home page', rakhi, undefined],
    ['made for one person', { ...rakhi, isPersonalizedProduct: true }, 'plp'],
    ['brought by hand', { ...rakhi, primaryCategoryId: 'EXPRESS' }, 'plp'],
    ['that is no rakhi', { ...rakhi, isRakhiProduct: false }, 'plp'],
  ])('not for a gift %s', (_, listItem, isFrom) => {
    render(<GiftItem listItem={listItem} isFrom={isFrom} />);
    expect(screen.queryByText('ADD TO CART')).toBeNull();
  });

  test('the button follows its switch', () => {
    render(<GiftItem listItem={rakhi} isFrom="plp" />);
    expect(screen.getByText('ADD TO CART')).toBeTruthy();
    // The tile is not drawn again by the test; it has to notice the change itself.
    setSwitch(false);
    expect(screen.queryByText('ADD TO CART')).toBeNull();
  });
});

test('a screen reader tells what a gift cost before, and what shoppers think of it', () => {
  const price = { price: 549, listPrice: 649, percentSaved: 15 };
  render(<GiftItem listItem={{ price, review: { ratingValue: 4.3, reviewCount: 208 } }} />);
  // `getByLabelText` throws when nothing matches, so these lines check without an `expect`.
  screen.getByLabelText('instead of ₹649');
  screen.getByLabelText('4.3 of 5 stars, 208 reviews');
});
