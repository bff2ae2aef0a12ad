/** Gifts with a special role, by id: tests and journeys find them here. */
export const known = {
  /** Weight, egg and flavour to choose, with one combination that is not baked. */
  cakeOfThreeChoices: 'KNOW101',
  /** The same cake, baked a day ahead. */
  cakeFromTomorrow: 'KNOW102',
  /** By hand; at `closedPincode` only its twin arrives. */
  plantByHand: 'KNOW103',
  plantByCourier: 'KNOW103C',
  mugWithOnePhoto: 'KNOW104',
  /** Takes two to four photos. */
  photoGrid: 'KNOW105',
  /** Photos, texts and a video. */
  albumOfManyFields: 'KNOW106',
  /** Three texts and no photo. */
  plaqueOfTexts: 'KNOW107',
  /** Two fields of one photo each. */
  locketOfTwoPhotos: 'KNOW108',
  digitalGreeting: 'KNOW109',
  /** Made personal on a page of the mobile site. */
  posterFromWebTool: 'KNOW110',
  comboOfTwoSizes: 'KNOW111',
  /** Brought on three days in a row. */
  threeDaySurprise: 'KNOW112',
  outOfStock: 'KNOW113',
  /** Cannot be brought anywhere. */
  undeliverable: 'KNOW114',
  /** Cannot be brought to `closedPincode`. */
  notEverywhere: 'KNOW115',
  withoutRatings: 'KNOW116',
  /** Costs more on one day, and has a film. */
  dearerOnOneDay: 'KNOW117',
  abroad: 'GBFLOW101',
  closedPincode: '744101',
} as const;
