import { areas } from './areas';

interface Part {
  longText: string;
  types: string[];
}

/** A place that the places service finds. */
export interface Place {
  id: string;
  /** What a search is matched with and the list of suggestions shows. */
  text: string;
  types: string[];
  addressComponents: Part[];
  location: { latitude: number; longitude: number };
}

const addressOf = (city: string, state: string): Part[] => [
  { longText: city, types: ['locality', 'political'] },
  { longText: state, types: ['administrative_area_level_1', 'political'] },
  { longText: 'India', types: ['country', 'political'] },
];

/** Sights have no pincode of their own: it is found by their position, if somebody lives near them at all. */
const sights = [
  ['India Gate', 'New Delhi', 'Delhi', 28.613, 77.229],
  ['Gateway of India', 'Mumbai', 'Maharashtra', 18.922, 72.835],
  ['Cubbon Park', 'Bengaluru', 'Karnataka', 12.976, 77.593],
  ['Marina Beach', 'Chennai', 'Tamil Nadu', 13.05, 80.282],
  ['Victoria Memorial', 'Kolkata', 'West Bengal', 22.545, 88.343],
  ['Pangong Lake', 'Ladakh', 'Ladakh', 33.76, 78.667],
] as const;

export const places: Place[] = [
  ...areas.map(({ pincode, name, city, state, latitude, longitude }, index) => ({
    id: `area-${index}`,
    text: `${name}, ${city}, ${state}, India`,
    types: ['sublocality_level_1', 'sublocality', 'political'],
    addressComponents: [
      { longText: name, types: ['sublocality_level_1', 'sublocality', 'political'] },
      ...addressOf(city, state),
      { longText: pincode, types: ['postal_code'] },
    ],
    location: { latitude, longitude },
  })),
  ...sights.map(([name, city, state, latitude, longitude], index) => ({
    id: `sight-${index}`,
    text: `${name}, ${city}, ${state}, India`,
    types: ['tourist_attraction', 'point_of_interest'],
    addressComponents: [{ longText: name, types: ['point_of_interest'] }, ...addressOf(city, state)],
    location: { latitude, longitude },
  })),
];

/** A street that the address look-up abroad knows. */
export interface Street {
  id: string;
  address: string;
  streetName: string;
  additionalAddress: string;
  houseNo: string;
  plz: string;
}

/** A house in the country may have a name and no street. */
export const streets: Street[] = (
  [
    ['The Mall 3, London SW1A 2WH', 'The Mall', '', '3', 'SW1A 2WH'],
    ['Marylebone High Street 84, London W1U 4QW', 'Marylebone High Street', 'Second floor', '84', 'W1U 4QW'],
    ['Rose Cottage, Hampstead Heath, London NW3 1TH', '', 'Rose Cottage', '', 'NW3 1TH'],
    ['Deansgate 201, Manchester M3 3NW', 'Deansgate', '', '201', 'M3 3NW'],
    ['Royal Mile 12, Edinburgh EH1 2PB', 'Royal Mile', '', '12', 'EH1 2PB'],
    ['Unter den Linden 17, Berlin 10117', 'Unter den Linden', '', '17', '10117'],
    ['Am Zoo 5, Berlin 10787', 'Am Zoo', '', '5', '10787'],
  ] as const
).map(([address, streetName, additionalAddress, houseNo, plz], index) => ({
  id: `street-${index}`,
  address,
  streetName,
  additionalAddress,
  houseNo,
  plz,
}));

/** The key that the address look-up asks for. */
export const LOOKUP_KEY = 'local-lookup-key';
