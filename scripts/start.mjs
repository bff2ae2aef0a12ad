// npm start: the app in the browser, against the local shop.
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { bundle, installPackages, root, WEB_BUILD } from './setUp.mjs';

const FIRST_PORT = Number(process.env.PORT ?? 8080);
const MOST_TRIES = 20;

const openShop = async (startShop) => {
  for (let port = FIRST_PORT; port < FIRST_PORT + MOST_TRIES; port += 1) {
    try {
      return await startShop({
        port,
        host: process.env.HOST ?? '127.0.0.1',
        webBuild: join(root, WEB_BUILD),
      });
    } catch (error) {
      if (error.code !== 'EADDRINUSE') throw error;
      console.log(`Port ${port} is taken, trying the next one.`);
    }
  }
  throw new Error(`No port from ${FIRST_PORT} on is free; name one in PORT.`);
};

try {
  installPackages();
  console.log('Building the app ...');
  const { code, output } = await bundle('web', WEB_BUILD);
  if (code !== 0) throw new Error(`The app could not be built:\n${output}`);
  const require = createRequire(import.meta.url);
  require('tsx/cjs');
  const { startShop } = require('../shop/server.ts');
  const shop = await openShop(startShop);
  console.log(`\nThe app is ready: ${shop.origin}\nCtrl-C ends it.`);
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
