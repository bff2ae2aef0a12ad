import type { FastifyInstance } from 'fastify';
import { LOOKUP_KEY, places, streets } from './content/landmarks';

const SUGGESTIONS = 5;

const holds = (text: string, wanted: string): boolean => text.toLowerCase().includes(wanted.trim().toLowerCase());

/** The services of other companies that the app asks: places, addresses abroad, position by network address. */
export const registerOutside = (server: FastifyInstance): void => {
  server.get('/geo/v1/ip/geo.json', () => ({ city: 'Gurugram' }));

  server.post('/places/v1/places::autocomplete', (request) => {
    const { input = '' } = JSON.parse(`${request.body || '{}'}`) as { input?: string };
    const found = input ? places.filter(({ text }) => holds(text, input)) : [];
    return {
      suggestions: found
        .slice(0, SUGGESTIONS)
        .map(({ id, text }) => ({ placePrediction: { placeId: id, text: { text } } })),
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
    const { id, address, ...details } = streets.find((street) => street.id === request.query.addressId) ?? {};
    return details;
  });

  /** The script that the customer-data platform adds to the pages of the mobile site. */
  server.get('/cdp/page.js', (_request, reply) =>
    reply.type('text/javascript').send('window.cdp = { widget() {}, click() {} };'),
  );
};
