import { createRequire } from 'node:module';

const FIRST_PORT = Number(process.env.PORT ?? 8080);
const MOST_TRIES = 20;

/** Opens the local shop in this process, on the first port that is free. HOST opens it to other machines. */
export const openShop = async (options = {}) => {
  const require = createRequire(import.meta.url);
  require('tsx/cjs');
  const { startShop } = require('../shop/server.ts');
  for (let port = FIRST_PORT; port < FIRST_PORT + MOST_TRIES; port += 1) {
    try {
      return await startShop({ port, host: process.env.HOST ?? '127.0.0.1', hasPhotos: true, ...options });
    } catch (error) {
      if (error.code !== 'EADDRINUSE') throw error;
      console.log(`Port ${port} is taken, trying the next one.`);
    }
  }
  throw new Error(`No port from ${FIRST_PORT} on is free; name one in PORT.`);
};
