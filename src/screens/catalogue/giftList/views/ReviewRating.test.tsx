/*
 * Checks that nulls in the server's reviews, as a name or as a whole entry, do not stop the other
 * cards from being drawn. The data takes the path through the fetch function and `asRecords`
 * before it is rendered.
 */
import { render, screen } from '@testing-library/react-native';
import { asRecords } from '@/base/records';
import { fetchCategoryReviews } from '@/network/operations/catalogue';
import { testShop } from '../../../../../scripts/testShop';
import { ReviewRating } from './ReviewRating';

jest.mock('@expo/vector-icons/MaterialIcons', () => 'Icon');
const shop = testShop();

test('a name that the server writes as null costs neither its review nor the others', async () => {
  const review = { reviewText: 'So fresh', overallRating: 5 };
  const data = [{ ...review, identifier: '1', reviewerName: null }, null, { ...review, identifier: '2' }];
  shop.faults.add({ operation: 'getCategoryReviews', kind: 'fail', reply: { status: 200, data } });
  const reply = await fetchCategoryReviews({ categoryId: 'cakes' });
  render(<ReviewRating data={asRecords(reply.data)} onClickViewReviews={jest.fn()} />);
  // Two texts for three entries: the null in the middle adds none.
  expect(screen.getAllByText('So fresh')).toHaveLength(2);
});
