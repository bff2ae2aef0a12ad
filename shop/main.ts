/*
 * Starts the shop, with port, host and web build taken from environment variables.
 */
import { resolve } from 'node:path';
import { startShop } from './server';

const { PORT, HOST, WEB_BUILD } = process.env;

startShop({
  port: Number(PORT ?? 8080),
  host: HOST ?? '127.0.0.1',
  webBuild: WEB_BUILD ? resolve(WEB_BUILD) : undefined,
}).then((shop) => console.log(`The shop is open at ${shop.origin}`));
