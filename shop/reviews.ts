/*
 * Makes up reviews for gifts and works out their average rating. No review is stored: each is
 * drawn anew from the gift's id, its place in the list and the current day of the shop's clock, so
 * the same question on the same day gets the same reviews. askedReviews chooses between one gift
 * and a whole shelf, and reviewCard and testimonial shape its reviews for the app. The rating
 * comes from the gifts' own figures, never from the reviews drawn here.
 */
import { findGift } from './catalogue';
import type { Gift } from './catalogue/gift';
import { spread } from './catalogue/making';
import type { ShopClock } from './clock';
import { occasionNames } from './content/categories';
import type { ShopRequest } from './operation';
import { findShelf } from './shelves';

interface Review {
  id: string;
  reviewer: string;
  /** Out of ten. */
  rating: number;
  text: string;
  /**
   * Milliseconds on the shop's clock, not on the machine's.
   */
  writtenAt: number;
  occasion: string;
  city: string;
  gift: Gift;
}

const names =
  `Asha Rohan Meera Arjun Priya Kabir Ananya Vikram Nisha Dev Ishita Farhan Kavya Sameer Leela Joseph Tara
  Imran Divya Neel Simran Aditya Zoya Manish`.split(/\s+/);
const cities = [
  'New Delhi',
  'Mumbai',
  'Bengaluru',
  'Pune',
  'Kolkata',
  'Chennai',
  'Hyderabad',
  'Jaipur',
  'Gurugram',
];

/**
 * Looked up by gift.type; a type without an entry draws from the general texts alone.
 */
const praise: Record<string, string[]> = {
  cakes: [
    'Soft, fresh and not too sweet. There was not a crumb left after ten minutes.',
    'It looked exactly like the picture, and the message was written beautifully.',
    'My sister is still talking about the frosting.',
    'Arrived cold and in one piece, although the lift was out of order.',
  ],
  flowers: [
    'The buds opened one after the other. They lasted nine days in the vase.',
    'She called me in tears, the good kind.',
    'Fresh, full and wrapped with taste. Much larger than I had thought.',
    'The whole office came over to smell them.',
  ],
  plants: [
    'Two new leaves in three weeks. It likes its new home.',
    'Healthy plant, and the pot is prettier than in the picture.',
    'A gift that stays. My father waters it before he drinks his tea.',
  ],
  'soft-toys': [
    'My daughter has not let go of it since Tuesday.',
    'So soft that I ordered a second one for myself.',
  ],
  rakhi: [
    'Reached my brother two days early, and the thread is strong.',
    'Lovely work, far finer than those at the market.',
  ],
};
const general = [
  'Well made and well packed. I will order again.',
  'Exactly what I had hoped for, and on the minute.',
  'A small surprise that made a long day good.',
  'The card inside was a kind touch. Thank you!',
  'My parents were delighted, and I was two thousand kilometres away.',
  'Ordered at noon, there before tea. How do they do it?',
];
const grumbles = [
  'Nice gift, but it came at the very end of the time slot.',
  'Good, though a little smaller than I had imagined.',
  'The gift was fine; the ribbon had come loose on the way.',
];

const DAY = 86_400_000;

/** What buyers wrote about a gift, the newest first. Many more have only left their stars. */
const reviewsOf = (gift: Gift, clock: ShopClock): Review[] => {
  // A gift never shows more reviews than it has ratings, so one without ratings has none.
  const count = Math.min(gift.ratingCount, 4 + spread(`${gift.id} written`, 32));
  const texts = [...(praise[gift.type] ?? []), ...general];
  // Each gift starts at its own place and walks on from there, so no text returns before all have
  // had their turn. With ten texts and a start of 8, the order is 8, 9, 0, 1.
  const start = spread(gift.id, texts.length);
  // Cut to the start of the UTC day, so the times stay put until the day changes.
  const today = Math.floor(clock.now() / DAY) * DAY;
  return Array.from({ length: count }, (_, index) => {
    const draw = (what: string, end: number) => spread(`${gift.id} ${what} ${index}`, end);
    // The gift's rating counts out of five here: 4.6 makes 46 of the 50 possible moods happy ones.
    // Happy reviews get 9 or 10 stars, the others 6 or 7.
    const isHappy = draw('mood', 50) < gift.rating * 10;
    const occasion = gift.categories.find((category) => occasionNames[category]) ?? '';
    return {
      id: `${gift.id}-${index + 1}`,
      reviewer: names[draw('name', names.length)] ?? '',
      rating: isHappy ? 9 + draw('stars', 2) : 6 + draw('stars', 2),
      text: (isHappy ? texts[(index + start) % texts.length] : grumbles[draw('text', 3)]) ?? '',
      writtenAt: today - (index * 5 + 1 + draw('day', 5)) * DAY - draw('time', DAY),
      occasion: occasionNames[occasion] ?? 'Just Because',
      city: cities[draw('city', cities.length)] ?? '',
      gift,
    };
  });
};

/** The newest words about the best liked gifts of a shelf. */
const shelfReviews = (gifts: Gift[], clock: ShopClock): Review[] =>
  [...gifts]
    .sort((one, other) => other.ratingCount - one.ratingCount)
    .slice(0, 12)
    .flatMap((gift) => reviewsOf(gift, clock).slice(0, 4))
    .sort((one, other) => other.writtenAt - one.writtenAt);

/** Average and number of ratings of one or many gifts. */
export const ratingOf = (gifts: Gift[]): { ratingValue: number; reviewCount: number } => {
  const reviewCount = gifts.reduce((sum, gift) => sum + gift.ratingCount, 0);
  // Weighted by the number of ratings: 4.0 from 100 buyers and 5.0 from 300 make 1900 / 400 =
  // 4.75, shown as 4.8. Without any ratings the average is 0, not NaN.
  const stars = gifts.reduce((sum, gift) => sum + gift.rating * gift.ratingCount, 0);
  return { ratingValue: reviewCount ? Math.round((stars / reviewCount) * 10) / 10 : 0, reviewCount };
};

/** A review as the strips on lists and product pages show it. */
export const reviewCard = (
  { id, reviewer, rating, text, writtenAt, occasion, city, gift }: Review,
  origin: string,
) => ({
  identifier: id,
  reviewerName: reviewer,
  overallRating: rating,
  createdDateMillis: writtenAt,
  reviewText: text,
  deliveryOccasion: occasion,
  deliveryCity: city,
  productImageLink: `${origin}/pictures/${gift.picture}`,
});

/** A review as the page of all reviews shows it. */
export const testimonial = ({ id, reviewer, rating, text, writtenAt }: Review) => ({
  id,
  reviewerName: reviewer,
  reviewText: text,
  respondedDateMillis: writtenAt,
  overallRating: rating,
});

/** Reviews and rating of what a request names: a gift, else a category. */
export const askedReviews = ({
  fields,
  clock,
}: ShopRequest): { reviews: Review[]; rating: ReturnType<typeof ratingOf> } => {
  const gift = findGift(fields.productId ?? '');
  if (gift) return { reviews: reviewsOf(gift, clock), rating: ratingOf([gift]) };
  // The check matters, because findShelf takes an empty category for the shelf of all gifts.
  // Without a category there are no reviews and the rating is 0.
  const gifts = fields.categoryId ? findShelf(fields.categoryId).gifts : [];
  return { reviews: shelfReviews(gifts, clock), rating: ratingOf(gifts) };
};
