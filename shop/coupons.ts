/** What a coupon looks at. Money is in paise. */
export interface CouponBasis {
  goodsTotal: number;
  /** The part of it that goes abroad. */
  abroadTotal: number;
}

export interface Coupon {
  code: string;
  details: string;
  terms: string;
  /** Either so many percent, at most `most`, or an amount. */
  percent?: number;
  amount?: number;
  most?: number;
  /** It asks for goods of at least this total. */
  least?: number;
  isForAbroad?: boolean;
  /** Bank whose cards it is tied to, with that bank's code at each gateway. */
  bank?: { name: string; card: string; netBanking: string; otherNetBanking: string };
  /** Why nobody can use it; may be an empty text. */
  refusal?: string;
  /** Campaign whose visitors get it without typing the code. */
  campaign?: string;
  /** A present of the shop to one person. */
  isPersonal?: boolean;
  isListed: boolean;
}

export const coupons: Coupon[] = [
  {
    code: 'GIFT150',
    details: '₹150 off gifts for ₹699 and more',
    terms: '<p>Once per order.</p>',
    amount: 150_00,
    least: 699_00,
    isListed: true,
  },
  {
    code: 'SAVE10',
    details: '10% off everything, up to ₹300',
    terms: '<p>Once per order. Delivery is not part of the offer.</p>',
    percent: 10,
    most: 300_00,
    isListed: true,
  },
  {
    code: 'BANK15',
    details: '15% off with HDFC Bank cards, up to ₹500',
    terms: '<p>Pay with a card or the net banking of HDFC Bank. It does not go with Store Cash.</p>',
    percent: 15,
    most: 500_00,
    bank: { name: 'HDFC Bank', card: 'HDFC', netBanking: 'HDFC', otherNetBanking: 'HDFB' },
    isListed: true,
  },
  {
    code: 'ABROAD20',
    details: '20% off gifts that travel abroad',
    terms: '<p>For gifts to the UAE, the United Kingdom and the USA.</p>',
    percent: 20,
    isForAbroad: true,
    isListed: true,
  },
  {
    code: 'FESTIVE75',
    details: '₹75 off',
    terms: '<p>For visitors of our festive pages.</p>',
    amount: 75_00,
    campaign: 'festive',
    isListed: false,
  },
  {
    code: 'THANKS100',
    details: '₹100 off as our thank-you',
    terms: '<p>Just for you.</p>',
    amount: 100_00,
    isPersonal: true,
    isListed: false,
  },
  { code: 'MONSOON50', details: '', terms: '', refusal: 'This coupon has expired.', isListed: false },
  { code: 'STAFF50', details: '', terms: '', refusal: '', isListed: false },
];

export const findCoupon = (code: string): Coupon | undefined =>
  coupons.find((coupon) => code !== '' && coupon.code === code.trim().toUpperCase());

/** What a coupon takes off, in whole paise. */
export const savingOf = (coupon: Coupon | undefined, { goodsTotal, abroadTotal }: CouponBasis): number => {
  if (!coupon || coupon.refusal !== undefined || goodsTotal < (coupon.least ?? 0)) return 0;
  const basis = coupon.isForAbroad ? abroadTotal : goodsTotal;
  const saving = coupon.amount ?? Math.round((basis * (coupon.percent ?? 0)) / 100);
  return Math.min(saving, coupon.most ?? saving, basis);
};
