import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const FOLDER = join(__dirname, '../../src/assets/icons/payments');
const files = new Set(readdirSync(FOLDER));

/** The sign of a way to pay, "net-banking" or "paytm"; a wallet for one without. */
export const paymentSign = (name: string): string =>
  readFileSync(join(FOLDER, files.has(`${name}.svg`) ? `${name}.svg` : 'wallet.svg'), 'utf8');
