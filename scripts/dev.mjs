// npm run dev: the app with fast refresh, for the browser and for Expo on a phone, against the local shop.
import { installPackages, run } from './setUp.mjs';

installPackages();
const { openShop } = await import('./openShop.mjs');
const shop = await openShop();
console.log(`The shop is open at ${shop.origin}`);
const { code } = await run('expo', ['start', '--web'], {
  quiet: false,
  env: { EXPO_PUBLIC_SHOP_ORIGIN: shop.origin, EXPO_NO_TELEMETRY: '1' },
});
await shop.close();
process.exitCode = code;
