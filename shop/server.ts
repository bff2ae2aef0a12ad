/*
 * Runs the whole shop as one Fastify server. Classic and platform requests are turned into a
 * ShopRequest and pass through answer, which may put a fault in the place of the proper reply. The
 * routes under /shop/ steer the clock, faults, documents and logins from outside, and what no
 * route takes ends at the site's pages, the bundler or the web build. Every call of startShop
 * makes its own clock, faults, visitors and once, which its routes share and the returned Shop
 * exposes. All routes and hooks are registered before the server listens.
 */
import Fastify, { type FastifyInstance, type FastifyReply, type FastifyRequest } from 'fastify';
import { sendAppFile } from './appFiles';
import { fetchFromBundler, hearOfChanges } from './bundler';
import { registerCheckouts } from './checkoutPages';
import { classicOperations } from './classic';
import { userRecord } from './classic/login';
import { ShopClock } from './clock';
import { type Fault, Faults } from './faults';
import { ID_HEADER, Once } from './once';
import type { ShopRequest } from './operation';
import { registerOutside } from './outside';
import { packAnswers } from './packing';
import { paintPicture } from './painting';
import { registerPhone } from './phone';
import { drawPicture } from './pictures';
import { platformOperations } from './platform';
import { showPhoto } from './printing';
import { sitePage } from './site';
import { registerStorage } from './storage';
import { Visitors } from './visitors';
import { registerWalletPages } from './walletPages';

/**
 * A bundler takes precedence over webBuild, and isLive has no effect without a bundler.
 */
export interface ShopOptions {
  /** 0 takes any free port. */
  port?: number;
  /** Address to listen on; this machine only by default. */
  host?: string;
  /** Folder of the app's web build. */
  webBuild?: string;
  /** Address of a running bundler, which has the app's files in the place of a build. */
  bundler?: string;
  /** Pages of the bundler follow each change of a file. */
  isLive?: boolean;
  /** Shows the shop's messages in the app's pages, where somebody tries it out. */
  hasPhone?: boolean;
  /** Sends pictures as photos: lighter for whoever looks at them, but each has to be painted once. */
  hasPhotos?: boolean;
}

export interface Shop {
  /** Where the shop is reached, without a slash at its end. */
  origin: string;
  clock: ShopClock;
  faults: Faults;
  visitors: Visitors;
  once: Once;
  close(): Promise<void>;
}

/**
 * This base ends in a slash and the platform's does not, so classic paths come out as "a/b" and
 * platform paths as "/a/b", the form in which their operations are looked up.
 */
const CLASSIC_BASE = '/api/v1.3/';
const PLATFORM_BASE = '/platform';

/** The app writes these for a field that it has no value for. */
const isGiven = (value: string): boolean => value !== '' && value !== 'undefined' && value !== 'null';

const originOf = (request: FastifyRequest): string => `${request.protocol}://${request.host}`;

/** A browser cannot set these two headers, so the web build sends them under other names. */
const headerOf = (request: FastifyRequest, name: 'cookie' | 'user-agent'): string => {
  // The renamed header wins, since a browser adds a user-agent of its own beside it.
  const value = request.headers[`x-app-${name}`] ?? request.headers[name];
  return typeof value === 'string' ? value : '';
};

const sessionOf = (request: FastifyRequest): string =>
  /(?:^|;\s*)JSESSIONID=([^;]*)/.exec(headerOf(request, 'cookie'))?.[1] ?? '';

const shopRequest = (
  request: FastifyRequest,
  parts: Omit<ShopRequest, 'fields' | 'all' | 'body' | 'origin'>,
): ShopRequest => {
  // Only text bodies hold fields; a missing body or one of raw bytes counts as empty.
  const body = typeof request.body === 'string' ? request.body : '';
  // Only the first "?" begins the query, so later ones are put back: "/x?a=1?b" gives "a=1?b".
  const query = request.url.split('?').slice(1).join('?');
  // URLSearchParams would read a plus as a space; escaped, "+91" keeps its sign.
  const sent = `${query}&${body}`.replaceAll('+', '%2B');
  // A name without "=" is a flag, such as the cart line to delete.
  const flags = sent.split('&').filter((pair) => pair && !pair.includes('='));
  // Drops empty values but keeps flags, whose value is empty too: of "a=&b=undefined&12" only "12"
  // remains.
  const given = [...new URLSearchParams(sent)].filter(
    ([name, value]) => isGiven(value) || flags.includes(name),
  );
  return {
    ...parts,
    fields: Object.fromEntries(given),
    all: (name) => given.filter(([key]) => key === name).map(([, value]) => value),
    body,
    origin: originOf(request),
  };
};

/**
 * The timer is unreferenced, so a pending delay does not keep the process alive.
 */
const wait = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds).unref());

export const startShop = async (options: ShopOptions = {}): Promise<Shop> => {
  const clock = new ShopClock();
  const faults = new Faults();
  const visitors = new Visitors();
  const once = new Once();
  // The body limit leaves room for uploaded files. Closing by force also ends requests that a
  // "hang" fault has left open, which close would otherwise wait for.
  const server: FastifyInstance = Fastify({ bodyLimit: 100_000_000, forceCloseConnections: true });

  // While the app is being developed, its own server runs beside the shop and is another origin.
  server.addHook('onRequest', async (request, reply) => {
    const { origin } = request.headers;
    // Requests without an origin, or from anywhere but a port of this machine, go on without these
    // headers.
    if (!origin || !/^http:\/\/(localhost|127\.0\.0\.1):\d+$/.test(origin)) return;
    reply.headers({
      'access-control-allow-origin': origin,
      'access-control-allow-headers': request.headers['access-control-request-headers'] ?? '*',
      'access-control-allow-methods': 'GET, POST, PUT',
      'access-control-expose-headers': ID_HEADER,
    });
    // A browser's preflight ends here and reaches no route.
    if (request.method === 'OPTIONS') return reply.code(204).send();
  });

  // Fastify's own JSON parser would hand over objects, while shopRequest and the /shop/ routes
  // parse the text themselves.
  server.removeAllContentTypeParsers();
  server.addContentTypeParser(
    ['text/plain', 'application/json', 'application/x-www-form-urlencoded'],
    {
      parseAs: 'string',
    },
    (_request, body, done) => done(null, body),
  );
  // Everything else stays raw bytes, which the storage route relies on.
  server.addContentTypeParser('*', { parseAs: 'buffer' }, (_request, body, done) => done(null, body));

  /** Sends the answer, or what a test wants to see in its place. */
  const answer = async (
    reply: FastifyReply,
    operation: string,
    work: () => unknown | Promise<unknown>,
    doOnce = (run: () => Promise<unknown>) => run(),
  ): Promise<FastifyReply> => {
    const fault = faults.take(operation);
    if (fault?.kind === 'hang') {
      // Fastify now leaves the reply alone: the caller waits in vain and the work is never done.
      reply.hijack();
      return reply;
    }
    const isCut = fault?.kind === 'cut';
    // The connection breaks at once, yet the work below still runs, as when an answer is lost on
    // its way back.
    if (isCut) reply.hijack().raw.destroy();
    const value = await doOnce(async () => {
      // "late" waits before the work and "aged" after it, so an aged answer shows the state from
      // before the delay.
      if (isCut || fault?.kind === 'late') await wait(fault?.ms ?? 1000);
      // A failure replaces the work, so nothing changes. Its status stands in the JSON body; the
      // HTTP code remains 200.
      return fault?.kind === 'fail' ? (fault.reply ?? { status: 500 }) : work();
    });
    if (isCut) return reply;
    if (fault?.kind === 'aged') await wait(fault.ms ?? 1000);
    if (Buffer.isBuffer(value)) return reply.type('application/pdf').send(value);
    // Who asks for a file and stores it does not read what is in it.
    if (operation === 'getCustomerInvoice') reply.code(404);
    const text = JSON.stringify(value ?? {});
    return reply
      .type('application/json')
      .send(fault?.kind === 'malformed' ? text.slice(0, Math.ceil(text.length / 2)) : text);
  };

  server.all(`${CLASSIC_BASE}*`, (request, reply) => {
    const path = request.url.slice(CLASSIC_BASE.length).split('?', 1)[0] ?? '';
    const name = path.split('/', 1)[0] ?? '';
    const session = sessionOf(request);
    const id = request.headers[ID_HEADER]?.toString();
    if (once.isOn) reply.header(ID_HEADER, 'known');
    const work = async () => {
      // Looked up inside the work, so a request that is made to hang or fail touches no visitor.
      const { visitor, isNew, isLoginLost } = visitors.of(session);
      // What brings it back needs no session.
      if (isLoginLost && name !== 'loginByAccessToken')
        return { status: 401, isLoggedIn: false, JSESSIONID: visitor.session };
      const operation = classicOperations[name];
      if (!operation) return { status: 404, errorMessage: `no operation ${name}` };
      const answered = await operation(shopRequest(request, { path, visitor, visitors, clock }));
      // Spreading a list or a file into an object would destroy it, so these go out without status
      // or session.
      if (Array.isArray(answered) || Buffer.isBuffer(answered)) return answered;
      // The operation's own fields come last and can override the status. A new visitor is told
      // the session to send from now on.
      return { status: 200, ...(isNew ? { JSESSIONID: visitor.session } : {}), ...answered };
    };
    return answer(reply, name, work, (run) => once.do(session, id, run));
  });

  server.get(`${PLATFORM_BASE}/*`, (request, reply) => {
    const path = decodeURIComponent(request.url.slice(PLATFORM_BASE.length).split('?', 1)[0] ?? '');
    return answer(reply, path, () => {
      const { visitor } = visitors.of(sessionOf(request));
      // The exact path is tried first, then the patterns from the nearest parent outwards. The
      // operation still gets the full path.
      const name = [path, ...parentsOf(path)].find((candidate) => platformOperations[candidate]);
      if (!name) return { errorMessage: `no document ${path}` };
      return platformOperations[name]?.(shopRequest(request, { path, visitor, visitors, clock }));
    });
  });

  const findStored = registerStorage(server, faults);
  server.get<{ Querystring: { photo?: string } }>('/pictures/*', async (request, reply) => {
    const name = decodeURIComponent(request.url.slice('/pictures/'.length).split('?', 1)[0] ?? '');
    const drawing = drawPicture(name);
    reply.header('cache-control', 'max-age=3600');
    const photo = findStored(request.query.photo ?? '');
    // A photo that cannot be printed falls back to the plain picture.
    const printed = photo && (await showPhoto(drawing, photo).catch(() => undefined));
    if (printed) return reply.type('image/webp').send(printed);
    if (options.hasPhotos) return reply.type('image/webp').send(await paintPicture(drawing));
    return reply.type('image/svg+xml').send(drawing);
  });

  server.post('/shop/clock', (request) => {
    const { instant } = JSON.parse(`${request.body || '{}'}`) as { instant?: number };
    clock.set(instant);
    return { now: clock.now() };
  });
  server.post('/shop/faults', (request) => {
    for (const fault of JSON.parse(`${request.body || '[]'}`) as Fault[]) faults.add(fault);
    return {};
  });
  server.post('/shop/documents', (request) => {
    // Merges by top-level key: a later change replaces an earlier one of the same key and leaves
    // the others.
    Object.assign(visitors.documentChanges, JSON.parse(`${request.body || '{}'}`));
    return {};
  });
  server.post('/shop/login', (request) => {
    const person = visitors.people.findByFirstName(`${request.body}`);
    return person ? { session: visitors.open(person).session, user: userRecord(person) } : {};
  });
  // Leaves the clock and once as they are.
  server.post('/shop/reset', () => {
    faults.clear();
    visitors.clear();
    return {};
  });

  registerOutside(server);
  // These routes keep the very objects that visitors holds now; putting a new one in its place
  // later would not reach them.
  registerCheckouts(server, visitors.gateways, clock);
  registerWalletPages(server, visitors.mobikwik);
  if (options.hasPhone) registerPhone(server, visitors.codes);
  packAnswers(server);

  server.setNotFoundHandler((request, reply) => {
    const path = decodeURIComponent(request.url.split('?', 1)[0] ?? '/');
    // Site pages come before the bundler and the build, either of which would otherwise take their
    // paths.
    if (path.startsWith('/site/'))
      return reply.type('text/html; charset=utf-8').send(sitePage(path.slice('/site'.length)));
    if (options.bundler) return fetchFromBundler(options.bundler, options.isLive === true, request, reply);
    if (!options.webBuild) return reply.code(404).send('not here');
    return sendAppFile(options.webBuild, path, request, reply);
  });

  if (options.bundler && options.isLive) hearOfChanges(server, options.bundler);
  // With port 0 the system picks the port, so the origin is known only once the server listens.
  const origin = await server.listen({ port: options.port ?? 0, host: options.host ?? '127.0.0.1' });
  return { origin, clock, faults, visitors, once, close: () => server.close() };
};

/** "/a/b/c" gives "/a/b/*", "/a/*". */
const parentsOf = (path: string): string[] => {
  // Leaves out the empty word before the first slash and the last word; "/a" therefore has no
  // parents.
  const words = path.split('/').slice(1, -1);
  return words.map((_, index) => `/${words.slice(0, words.length - index).join('/')}/*`);
};
