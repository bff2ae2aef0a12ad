import { createRequire } from 'node:module';
import { isIP } from 'node:net';

const FIRST_PORT = Number(process.env.PORT ?? 8080);
const MOST_TRIES = 20;
/** Some shells keep the machine's name in HOST. */
const { HOST = '' } = process.env;

/** Opens the local shop in this process, on the first port that is free. An address in HOST opens it to other machines. */
export const openShop = async (options = {}) => {
  const require = createRequire(import.meta.url);
  require('tsx/cjs');
  const { startShop } = require('../shop/server.ts');
  for (let port = FIRST_PORT; port < FIRST_PORT + MOST_TRIES; port += 1) {
    try {
      return await startShop({ port, host: isIP(HOST) ? HOST : '127.0.0.1', hasPhotos: true, ...options });
    } catch (error) {
      if (error.code !== 'EADDRINUSE') throw error;
      console.log(`Port ${port} is taken, trying the next one.`);
    }
  }
  throw new Error(`No port from ${FIRST_PORT} on is free; name one in PORT.`);
};
