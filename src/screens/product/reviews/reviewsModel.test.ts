/*
 * Runs ReviewsModel without its screen against a test shop that can delay, fail or replace
 * replies. The same tests run for both sources of reviews, chosen by a feature switch, so the
 * model must behave alike with either. They cover paging, late and failed replies, reviews of a
 * single gift and a reply without a page size.
 */
import { waitFor } from '@testing-library/react-native';
import type { ReviewScreenParams } from '@/base/routes/productAndCart';
import { FeatureControl } from '@/config/featureControl';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { ReviewsModel } from './reviewsModel';

const shop = testShop('2027-05-12T10:30:00+05:30');
const CATEGORY = { categoryId: 'cakes' } as ReviewScreenParams;

/**
 * Focusing the model starts the first load. Waiting for a count above zero as well makes sure that
 * a reply has come in, not merely that nothing is loading.
 */
const open = async (params = CATEGORY) => {
  const model = new ReviewsModel(params, testNavigation().navigation);
  const state = () => model.store.getState();
  const rest = () => waitFor(() => expect(state()).toMatchObject({ isLoading: false }));
  model.focus();
  await rest();
  await waitFor(() => expect(state().reviewCount).toBeGreaterThan(0));
  return { model, state, rest, ids: () => state().reviews.map(({ id }) => id) };
};

describe.each([
  ['the reviews service', true, 'verdict/v1/testimonials'],
  ['the classic back end', false, 'getTestimonials'],
])('from %s', (_, verdictEnabled, operation) => {
  beforeEach(() => FeatureControl.change({ verdictEnabled }));
  // Faults for the reviews service are named by path with a leading slash, while the sent requests
  // are looked up without it.
  const fault = verdictEnabled ? `/${operation}` : operation;

  test('the page that is marked is the page that is shown', async () => {
    const { model, state, ids, rest } = await open();
    const first = ids();
    await model.showPage(2);
    const second = ids();
    await model.showPage(3);
    const third = ids();
    // Three times the page size in distinct ids proves that the pages are full and share no
    // review.
    expect(new Set([...first, ...second, ...third]).size).toBe(3 * state().pageSize);

    shop.faults.add({ operation: fault, kind: 'late', ms: 60 });
    // Deliberately not awaited: page 3 is asked for while the delayed reply for page 2 is still on
    // its way.
    model.showPage(2);
    await model.showPage(3);
    // Waits 120 ms, longer than the delay of 60, so the late reply has had time to do harm before
    // the check that page 3 still stands.
    await new Promise((resolve) => setTimeout(resolve, 120));
    expect([state().currentPage, ids()]).toEqual([3, third]);

    shop.faults.add({ operation: fault, kind: 'fail', times: 9 });
    await model.showPage(1);
    // A failed page is still marked as current, and the reviews of the page before are removed.
    expect(state()).toMatchObject({ currentPage: 1, reviews: [], hasFailed: true });
    shop.faults.clear();
    // Takes no page number: it loads the marked page again, here page 1.
    model.tryAgain();
    await rest();
    expect([state().hasFailed, ids()]).toEqual([false, first]);
  });

  test('a gift has its own', async () => {
    const { state } = await open({ from: 'PdpPage', productId: 'KNOW117' });
    expect(state()).toMatchObject({ ratingValue: 4.8, reviewCount: 2345 });
    expect(state().reviews[0]?.id).toMatch(/^KNOW117-/);
    expect(shop.sent.find((request) => request.operation === operation)?.text).toContain(
      'pageType=product&productId=KNOW117',
    );
  });
});

test('reviews are shown also when the classic back end does not say how many make a page', async () => {
  FeatureControl.change({ verdictEnabled: false });
  const testimonialReviews = Array.from({ length: 12 }, (_, index) => ({ id: `${index}` }));
  const data = { reviews: { testimonialReviews }, reviewSummary: { ratingValue: 4, reviewCount: 12 } };
  // Despite its kind, this fault answers with status 200 and the data above, which names no page
  // size. Of the 12 reviews, 10 are shown and the total stays 12.
  shop.faults.add({ operation: 'getTestimonials', kind: 'fail', reply: { status: 200, data } });
  const { ids, state } = await open();
  expect([ids().length, state().totalCount]).toEqual([10, 12]);
});
