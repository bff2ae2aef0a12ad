/** The code on a card that proves that somebody holds it. */
interface SecurityCode {
  name: string;
  /**
   * Number of digits. The card form cuts what is typed as CVV to this length and asks for no
   * fewer.
   */
  size: number;
}

interface CardBrand {
  niceType: string;
  /**
   * The key by which a brand is found, ordered, replaced and removed; letter case counts.
   */
  type: string;
  /** Fits the whole of a text that a number of this brand may begin with. */
  prefixPattern: RegExp;
  /** Fits what can only be of this brand, however much of it is typed. */
  exactPattern: RegExp;
  isAmex?: true;
  /** Where blanks stand in the number. */
  gaps: readonly number[];
  lengths: readonly number[];
  code: Readonly<SecurityCode>;
}

/**
 * What callers get to see of a brand. The patterns stay inside, so a brand taken from a result
 * needs new ones before it can go back into addCard.
 */
type CardBrandInfo = Readonly<Omit<CardBrand, 'prefixPattern' | 'exactPattern'>>;

const FOURS = [4, 8, 12];
const UP_TO_19 = [16, 17, 18, 19];

const rupay: CardBrand = {
  niceType: 'RuPay',
  type: 'RUPAY',
  prefixPattern: /^(60|6521)$/,
  exactPattern: /^(60|6521)\d*$/,
  gaps: FOURS,
  lengths: [16],
  code: { name: 'CVD', size: 3 },
};

/** In the order in which they are tried. */
const BUILT_IN: CardBrand[] = [
  {
    niceType: 'Visa',
    type: 'visa',
    prefixPattern: /^4$/,
    exactPattern: /^4\d*$/,
    gaps: FOURS,
    lengths: [16, 18, 19],
    code: { name: 'CVV', size: 3 },
  },
  {
    niceType: 'Mastercard',
    type: 'mastercard',
    prefixPattern: /^(5[1-5]?|2[3-7]?|222?|222[1-9]|27[0-2]|2720)$/,
    exactPattern: /^(5[1-5]|222[1-9]|22[3-9]|2[3-6]|27[01]|2720)\d*$/,
    gaps: FOURS,
    lengths: [16],
    code: { name: 'CVC', size: 3 },
  },
  {
    niceType: 'American Express',
    type: 'AMEX',
    prefixPattern: /^3[47]?$/,
    exactPattern: /^3[47]\d*$/,
    isAmex: true,
    gaps: [4, 10],
    lengths: [15],
    code: { name: 'CID', size: 4 },
  },
  {
    niceType: 'Diners Club',
    type: 'diners-club',
    prefixPattern: /^3(0[0-5]?|[689])?$/,
    exactPattern: /^3(0[0-5]|[689])\d*$/,
    gaps: [4, 10],
    lengths: [14, 16, 19],
    code: { name: 'CVV', size: 3 },
  },
  {
    niceType: 'Discover',
    type: 'discover',
    prefixPattern: /^6(0(11?)?|5|4[4-9]?)?$/,
    exactPattern: /^(6011|65|64[4-9])\d*$/,
    gaps: FOURS,
    lengths: [16, 19],
    code: { name: 'CID', size: 3 },
  },
  {
    niceType: 'JCB',
    type: 'jcb',
    prefixPattern: /^(2(1(31?)?)?|1(8(00?)?)?|35?)$/,
    exactPattern: /^(2131|1800|35)\d*$/,
    gaps: FOURS,
    lengths: UP_TO_19,
    code: { name: 'CVV', size: 3 },
  },
  {
    niceType: 'UnionPay',
    type: 'unionpay',
    prefixPattern: /^(6|62\d?|627[0267]|629[12]|622018)$/,
    exactPattern:
      /^((620|621(?!83|88|98|99)|622(?!06|018)|62[3-6]|627[0267]|628(?![01])|629[12])\d*|622018\d{12})$/,
    gaps: FOURS,
    lengths: UP_TO_19,
    code: { name: 'CVN', size: 3 },
  },
  {
    niceType: 'Maestro',
    type: 'maestro',
    prefixPattern: /^(5[06-9]?|6\d*)$/,
    exactPattern: /^(5[06-9]|63|67)\d*$/,
    gaps: FOURS,
    lengths: [12, 13, 14, 15, ...UP_TO_19],
    code: { name: 'CVC', size: 3 },
  },
  {
    niceType: 'Mir',
    type: 'mir',
    prefixPattern: /^2(2(0[0-4]?)?)?$/,
    exactPattern: /^220[0-4]\d*$/,
    gaps: FOURS,
    lengths: UP_TO_19,
    code: { name: 'CVP2', size: 3 },
  },
];

/**
 * Brands given to addCard. They are kept apart from BUILT_IN so that resetModifications can drop
 * them and bring a replaced built-in brand back.
 */
const added = new Map<string, CardBrand>();
/**
 * The types that take part in detection, in order of preference. Each has a definition in added or
 * BUILT_IN, because addCard stores the brand before it lists the type.
 */
let tryOrder = BUILT_IN.map(({ type }) => type);

/**
 * Looks in added first, which is how an added brand takes the place of a built-in one with the
 * same type.
 */
const find = (wanted: string): CardBrand | undefined =>
  added.get(wanted) ?? BUILT_IN.find(({ type }) => type === wanted);

const infoOf = ({ prefixPattern, exactPattern, ...info }: CardBrand): CardBrandInfo => info;

/** The brands that a card may have whose number begins so, likeliest first; none for an empty text. */
const detect = (number: string): CardBrandInfo[] => {
  if (!number) return [];
  const brands = tryOrder.flatMap((type) => find(type) ?? []);
  // One certain brand rules out those that are merely possible: "65" fits the prefix pattern of
  // maestro too, but the exact pattern of discover decides it. "64" is certain for none, so
  // discover and maestro are both returned.
  const sure = brands.filter(({ exactPattern }) => exactPattern.test(number));
  const likely = sure.length ? sure : brands.filter(({ prefixPattern }) => prefixPattern.test(number));
  return likely.map(infoOf);
};

/** The brand that a gateway calls "MasterCard", "AMEX" or "American Express". */
export const brandOfNetwork = (network: string): CardBrandInfo | undefined => {
  const name = network.toLowerCase();
  // Compares both the type and the nice name without regard to case, so "American Express" and
  // "AMEX" lead to the same brand. A removed brand is not found.
  const type = tryOrder.find((known) =>
    [known, find(known)?.niceType].some((own) => own?.toLowerCase() === name),
  );
  return type ? infoOf(find(type) as CardBrand) : undefined;
};

/**
 * Takes the type out of detection only. Its definition stays, so getTypeInfo still answers for it.
 */
const removeCard = (type: string): void => {
  if (!tryOrder.includes(type)) throw new Error(`"${type}" is not a supported card type.`);
  tryOrder = tryOrder.filter((other) => other !== type);
};

/**
 * The detecting function itself, with the means to change its list attached. Those changes hold
 * for the whole module, and so for every user of it.
 */
export const cardType = Object.assign(detect, {
  /** Adds a brand, or takes the place of the one of its type. */
  addCard: (brand: CardBrand): void => {
    added.set(brand.type, brand);
    if (!tryOrder.includes(brand.type)) tryOrder = [...tryOrder, brand.type];
  },
  changeOrder: (type: string, position: number): void => {
    removeCard(type);
    // The position counts in the list without the moved type. One past the end puts the type last,
    // and an unknown type has already thrown in removeCard.
    tryOrder = [...tryOrder.slice(0, position), type, ...tryOrder.slice(position)];
  },
  removeCard,
  getTypeInfo: (type: string): CardBrandInfo | null => {
    const brand = find(type);
    return brand ? infoOf(brand) : null;
  },
  // Goes back to the built-in brands alone, which also drops RuPay, since that is added below like
  // any other.
  resetModifications: (): void => {
    added.clear();
    tryOrder = BUILT_IN.map(({ type }) => type);
  },
  types: {
    VISA: 'visa',
    MASTERCARD: 'mastercard',
    AMERICAN_EXPRESS: 'AMEX',
    DINERS_CLUB: 'diners-club',
    DISCOVER: 'discover',
    JCB: 'jcb',
    UNIONPAY: 'unionpay',
    MAESTRO: 'maestro',
    MIR: 'mir',
  },
});

cardType.addCard(rupay);
// Comes first because its "60" overlaps with discover: "6011" is certain for both, and
// brandOfNumber in the form takes the first.
cardType.changeOrder(rupay.type, 0);
