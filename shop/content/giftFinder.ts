/*
 * Works out which occasions and kinds of gifts go together, judged by the Indian gifts in the
 * catalogue. The names become options, each pair with at least one matching gift is kept, and the
 * pairs are then read from both sides to fill the lists.
 */
import { gifts } from '../catalogue';
import { categoryPicture, giftTypeNames, occasionNames } from './categories';

interface Option {
  label: string;
  value: string;
  image_url?: string;
}

const options = (origin: string, names: Record<string, string>): Option[] =>
  Object.entries(names).map(([value, label]) => ({
    label,
    value,
    image_url: `${origin}/pictures/${categoryPicture(value)}`,
  }));

/** Option values as the record is keyed by them. */
const keyOf = (...values: string[]): string => values.join('').replaceAll('-', '').toLowerCase();

/**
 * A kind of gift may be the gift's type or one of its categories. Stock is not asked about here.
 */
const isSold = (occasion: string, giftType: string): boolean =>
  gifts.some(
    ({ catalogId, type, categories }) =>
      catalogId === 'india' &&
      categories.includes(occasion) &&
      (type === giftType || categories.includes(giftType)),
  );

/** Occasions and kinds of gifts to choose from, which of them go together, and the list that each choice opens. */
export const giftFinder = (origin: string) => {
  const occasions = options(origin, occasionNames);
  const giftTypes = options(origin, giftTypeNames);
  // Pairs hold the option objects themselves, which is why the lists below can compare them with
  // ===.
  const pairs = occasions.flatMap((occasion) =>
    giftTypes
      .filter(({ value }) => isSold(occasion.value, value))
      .map((giftType) => ({ occasion, giftType })),
  );
  // For birthday and soft-toys, combinations has 'birthdaysofttoys' leading to
  // 'birthday-soft-toys', and the top-level key 'birthday' holds the gift types that go with it.
  return {
    occassions: occasions,
    giftTypes,
    appNotSupporing: [],
    combinations: Object.fromEntries([
      ...[...occasions, ...giftTypes].map(({ value }) => [keyOf(value), value]),
      ...pairs.map(({ occasion, giftType }) => [
        keyOf(occasion.value, giftType.value),
        `${occasion.value}-${giftType.value}`,
      ]),
    ]),
    ...Object.fromEntries([
      ...occasions.map((option) => [
        keyOf(option.value),
        pairs.filter(({ occasion }) => occasion === option).map(({ giftType }) => giftType),
      ]),
      ...giftTypes.map((option) => [
        keyOf(option.value),
        pairs.filter(({ giftType }) => giftType === option).map(({ occasion }) => occasion),
      ]),
    ]),
  };
};
