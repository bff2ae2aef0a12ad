// npm run dev: the app with fast refresh, for the browser and for Expo on a phone, against the local shop. Whoever starts
// it while somebody else has it running gets a shop of their own in front of the same bundler.
import { findBundler, startBundler } from './bundler.mjs';
import { installPackages } from './setUp.mjs';

installPackages();
const { openShop } = await import('./openShop.mjs');
const running = await findBundler();
const { address, ended } = running ? { address: running } : await startBundler();
const shop = await openShop({ bundler: address, isLive: true, hasPhone: true });
console.log(
  `\nThe app is ready: ${shop.origin}\nLogged in, at any screen: ${shop.origin}/?as=asha&open=MyAddressScreen\n`,
);
if (ended) {
  process.exitCode = await ended;
  await shop.close();
}
