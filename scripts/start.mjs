// npm start: the app in the browser, against the local shop.
import { join } from 'node:path';
import { bundle, installPackages, root, WEB_BUILD } from './setUp.mjs';

try {
  // Comes first, because the bundler is run from node_modules.
  installPackages();
  console.log('Building the app ...');
  const { code, output } = await bundle('web', WEB_BUILD);
  // A failed build does not throw: bundle resolves with the exit code and the printed text, which
  // is shown here.
  if (code !== 0) throw new Error(`The app could not be built:\n${output}`);
  const { openShop } = await import('./openShop.mjs');
  const shop = await openShop({ webBuild: join(root, WEB_BUILD), hasPhone: true });
  console.log(`\nThe app is ready: ${shop.origin}\nCtrl-C ends it.`);
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
