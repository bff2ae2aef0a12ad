import { indianCities } from './indianCities';

/** A part of a city with its own pincode. */
export interface Area {
  pincode: string;
  name: string;
  city: string;
  state: string;
  latitude: number;
  longitude: number;
}

export const areas: Area[] = indianCities.flatMap((city) =>
  city.places
    .trim()
    .split('\n')
    .map((line) => {
      const [pincode = '', latitude, longitude, ...name] = line.split(' ');
      return {
        pincode,
        name: name.join(' '),
        city: city.name,
        state: city.state,
        latitude: Number(latitude),
        longitude: Number(longitude),
      };
    }),
);

/** People live behind this pincode too, but no courier reaches them. */
const armyPostOffice = { pincode: '900056', name: 'Army Post Office 56' };

/** A new pincode: until riders know it, its gifts go by an older one nearby, as "PINCODE_MAPPING" says. */
const newTown = { pincode: '560999', name: 'Bengaluru New Town' };

/** The pincodes that begin with these digits, as the app lists them. */
export const pincodeList = (firstDigits: string): Record<string, string>[] =>
  [...areas, armyPostOffice, newTown]
    .filter(({ pincode }) => pincode.startsWith(firstDigits))
    .map(({ pincode, name }) => ({ [pincode]: name }));

const kilometresBetween = (area: Area, latitude: number, longitude: number): number => {
  const narrowing = Math.cos((latitude * Math.PI) / 180);
  return 111.2 * Math.hypot(area.latitude - latitude, (area.longitude - longitude) * narrowing);
};

/** The area around a position; nothing when the next one is more than 20 km away. */
export const areaAt = (latitude: number, longitude: number): Area | undefined => {
  const distances = areas.map((area) => ({ area, distance: kilometresBetween(area, latitude, longitude) }));
  return distances.filter(({ distance }) => distance <= 20).sort((a, b) => a.distance - b.distance)[0]?.area;
};
