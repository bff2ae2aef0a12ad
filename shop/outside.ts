import type { FastifyInstance } from 'fastify';
import { LOOKUP_KEY, type Place, places, streets } from './content/landmarks';
import { drawPoster } from './poster';

const SUGGESTIONS = 5;
/** How much of what the customer-data platform was told is kept. */
const KEPT_EVENTS = 1000;

const holds = (text: string, wanted: string): boolean =>
  text.toLowerCase().includes(wanted.trim().toLowerCase());

/** What many people still call a city. */
const otherNames: Record<string, string | undefined> = {
  Bengaluru: 'Bangalore',
  Chennai: 'Madras',
  Gurugram: 'Gurgaon',
  Kochi: 'Cochin',
  Kolkata: 'Calcutta',
  Mumbai: 'Bombay',
  Panaji: 'Panjim Goa',
  Thiruvananthapuram: 'Trivandrum',
  Vadodara: 'Baroda',
  Visakhapatnam: 'Vizag',
};

/** Places that hold all the words in their name, city or pincode; those that begin with them come first. */
const findPlaces = (typed: string): Place[] => {
  const words = typed.split(/[\s,]+/).filter(Boolean);
  const found = places.filter(({ text, addressComponents }) => {
    const pincode = addressComponents.find(({ types }) => types[0] === 'postal_code');
    const city = addressComponents.find(({ types }) => types[0] === 'locality')?.longText ?? '';
    const known = `${text.replace(/, India$/, '')} ${pincode?.longText} ${otherNames[city] ?? ''}`;
    return words.every((word) => holds(known, word));
  });
  const begins = ({ text }: Place) => (text.toLowerCase().startsWith(typed.trim().toLowerCase()) ? 0 : 1);
  return found.sort((a, b) => begins(a) - begins(b)).slice(0, SUGGESTIONS);
};

/** The services of other companies that the app asks: places, addresses abroad, position by network address. */
export const registerOutside = (server: FastifyInstance): void => {
  server.get('/geo/v1/ip/geo.json', () => ({ city: 'Gurugram' }));

  server.post('/places/v1/places::autocomplete', (request) => {
    const { input = '' } = JSON.parse(`${request.body || '{}'}`) as { input?: string };
    const found = input.trim() ? findPlaces(input) : [];
    return {
      suggestions: found.map(({ id, text }) => ({ placePrediction: { placeId: id, text: { text } } })),
    };
  });

  server.get<{ Params: { id: string } }>('/places/v1/places/:id', (request, reply) => {
    const place = places.find(({ id }) => id === request.params.id);
    if (!place) return reply.code(404).send({ error: { code: 404, message: 'no such place' } });
    const mask = `${request.headers['x-goog-fieldmask'] ?? ''}`.split(',');
    return Object.fromEntries(Object.entries(place).filter(([field]) => mask.includes(field)));
  });

  server.get<{ Querystring: { searchText?: string } }>('/lookup/searchaddress', (request, reply) => {
    if (request.headers.authenticationkey !== LOOKUP_KEY) return reply.code(401).send({});
    const [typed = '', city = ''] = (request.query.searchText ?? '').split('|');
    return streets
      .filter(({ address }) => holds(address, typed) && holds(address, city))
      .map(({ id, address }) => ({ id, address }));
  });

  server.get<{ Querystring: { addressId?: string } }>('/lookup/getfulladdressbyid', (request, reply) => {
    if (request.headers.authenticationkey !== LOOKUP_KEY) return reply.code(401).send({});
    const street = streets.find(({ id }) => id === request.query.addressId);
    if (!street) return {};
    const { streetName, additionalAddress, houseNo, plz } = street;
    return { streetName, additionalAddress, houseNo, plz };
  });

  /** Cloud storage, where the page that prints posters puts them. */
  server.get<{ Params: { id: string } }>('/pz/:id', (request, reply) =>
    reply.type('image/svg+xml').send(drawPoster(request.params.id)),
  );

  /** The script that the customer-data platform adds to the pages of the mobile site. */
  server.get('/cdp/page.js', (_request, reply) =>
    reply.type('text/javascript').send('window.cdp = { widget() {}, click() {} };'),
  );

  /** What apps have told the platform, the oldest first. Tests read it under "/cdp/told". */
  const told: { registrations: unknown[]; events: unknown[] } = { registrations: [], events: [] };
  server.get('/cdp/told', () => told);

  server.post('/cdp/id', (request, reply) => {
    const device = JSON.parse(`${request.body}`) as { fngId: string };
    told.registrations.push(device);
    return reply.type('text/plain').send(`known-${device.fngId}`);
  });

  server.post('/cdp/event', (request) => {
    told.events.push(JSON.parse(`${request.body}`));
    told.events.splice(0, told.events.length - KEPT_EVENTS);
    return {};
  });
};
