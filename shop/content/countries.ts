import { indianCities } from './indianCities';

export interface City {
  id: string;
  name: string;
}

/** A country that a gift can be sent to. */
export interface Country {
  id: string;
  name: string;
  catalogId: string;
  /** Category of its whole catalogue. */
  category: string;
  cities: City[];
  /** Gifts are not on sale there yet: its catalogue is a page that says so. */
  isOpeningSoon?: boolean;
}

const cities = (names: Record<string, string>): City[] =>
  Object.entries(names).map(([id, name]) => ({ id, name }));

export const countries: Country[] = [
  {
    id: 'IND',
    name: 'India',
    catalogId: 'india',
    category: 'gifts',
    cities: indianCities.map(({ name }) => ({ id: name.toUpperCase().replaceAll(' ', '_'), name })),
  },
  {
    id: 'ARE',
    name: 'UAE',
    catalogId: 'uae',
    category: 'uae/gifts',
    cities: cities({ DXB: 'Dubai', AUH: 'Abu Dhabi', SHJ: 'Sharjah', AJM: 'Ajman', RAK: 'Ras Al Khaimah' }),
  },
  {
    id: 'GBR',
    name: 'United Kingdom',
    catalogId: 'uk',
    category: 'uk/gifts',
    cities: cities({
      LON: 'London',
      BHM: 'Birmingham',
      MAN: 'Manchester',
      LDS: 'Leeds',
      LEI: 'Leicester',
      LIV: 'Liverpool',
      BRS: 'Bristol',
      EDI: 'Edinburgh',
      GLA: 'Glasgow',
      CDF: 'Cardiff',
    }),
  },
  {
    id: 'USA',
    name: 'USA',
    catalogId: 'usa',
    category: 'usa/gifts',
    cities: cities({
      NYC: 'New York',
      NWK: 'Newark',
      NOL: 'New Orleans',
      JCY: 'Jersey City',
      BOS: 'Boston',
      CHI: 'Chicago',
      DAL: 'Dallas',
      HOU: 'Houston',
      LAX: 'Los Angeles',
      SFO: 'San Francisco',
      SJC: 'San Jose',
      SEA: 'Seattle',
    }),
  },
  {
    id: 'AUS',
    name: 'Australia',
    catalogId: 'australia',
    category: 'australia/gifts',
    cities: cities({ SYD: 'Sydney', MEL: 'Melbourne', BNE: 'Brisbane', PER: 'Perth' }),
    isOpeningSoon: true,
  },
  {
    id: 'DEU',
    name: 'Germany',
    catalogId: 'germany',
    category: 'germany/gifts',
    cities: cities({ BER: 'Berlin' }),
    isOpeningSoon: true,
  },
  {
    id: 'NZL',
    name: 'New Zealand',
    catalogId: 'new-zealand',
    category: 'new-zealand/gifts',
    cities: [],
    isOpeningSoon: true,
  },
  {
    id: 'SGP',
    name: 'Singapore',
    catalogId: 'singapore',
    category: 'singapore/gifts',
    cities: cities({ SIN: 'Singapore' }),
  },
];

export const flagOf = (origin: string, countryId: string): string =>
  `${origin}/pictures/flag/${countryId.toLowerCase()}`;

/** The countries as the app lists them. */
export const countryEntries = (origin: string) =>
  countries.map(({ id, name, catalogId, category }) => ({
    countryName: name,
    catelogID: catalogId,
    countryCategoryID: category,
    logo: flagOf(origin, id),
    countryId: id,
  }));

interface PhoneCountry {
  id: string;
  name: string;
  code: string;
}

/** Countries that people call from and to, India first; Canada and the USA share their code. */
export const phoneCountries: PhoneCountry[] = [
  ['IND', 'India', '91'],
  ['AUS', 'Australia', '61'],
  ['CAN', 'Canada', '1'],
  ['FRA', 'France', '33'],
  ['DEU', 'Germany', '49'],
  ['IRL', 'Ireland', '353'],
  ['ITA', 'Italy', '39'],
  ['JPN', 'Japan', '81'],
  ['NLD', 'Netherlands', '31'],
  ['NZL', 'New Zealand', '64'],
  ['QAT', 'Qatar', '974'],
  ['SGP', 'Singapore', '65'],
  ['ARE', 'UAE', '971'],
  ['GBR', 'United Kingdom', '44'],
  ['USA', 'USA', '1'],
].map(([id = '', name = '', code = '']) => ({ id, name, code }));

/** The same countries with their flags, as the app's phone fields list them. */
export const phoneCountryEntries = (origin: string) =>
  phoneCountries.map(({ id, name, code }) => ({
    countryName: name,
    countryCode: code,
    logo: flagOf(origin, id),
    catelogID:
      countries.find((country) => country.id === id)?.catalogId ?? name.toLowerCase().replaceAll(' ', '-'),
  }));

/** Countries whose cities can be chosen, with the id under which their cities are asked for. */
export const cityCountryEntries = () =>
  countries
    .filter(({ cities }) => cities.length > 0)
    .map(({ id, name }) => {
      const code = phoneCountries.find((country) => country.id === id)?.code;
      return { display: `+${code} ${name}`, combined: `+${code} ${id}` };
    });
