import { latestOnly } from '@/base/latestOnly';
import type { PincodeEntry } from '@/base/location';
import { asRecords } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { fetchR2StaticDate } from '@/network/operations/content';
import { getPinSelection } from '@/network/operations/places';
import { type Found, isList } from '../found';

export const PINCODE_LENGTH = 6;
const MOST_MATCHES = 5;

export const pincodeAndArea = (entry: PincodeEntry): [pincode: string, area: string] =>
  Object.entries(entry)[0] ?? ['', ''];

/** "560038   Indiranagar" */
export const pincodeText = (entry: PincodeEntry): string => pincodeAndArea(entry).join('   ');

const loadPincodes = async (digits: string, isFromR2: boolean): Promise<Found<PincodeEntry>> => {
  // Both servers send the bare list.
  const reply: unknown = isFromR2
    ? await fetchR2StaticDate(`/global/static/pincode/${digits}`, AppConstant.LANTERN)
    : await getPinSelection(digits);
  return Array.isArray(reply) ? (asRecords(reply) as PincodeEntry[]) : 'failed';
};

/**
 * Finds the pincodes for what is being typed. The servers list them by their first two digits, so most digits need no
 * request; `take` hears when the list changes.
 */
export const createPincodeList = (isFromR2: boolean, take: (pincodes: Found<PincodeEntry>) => void) => {
  const takeTurn = latestOnly();
  let held = '';
  return async (typed: string): Promise<void> => {
    const digits = typed.slice(0, 2);
    if (digits.length < 2 || digits === held) return;
    held = digits;
    const isLatest = takeTurn();
    take('searching');
    const pincodes = await loadPincodes(digits, isFromR2);
    if (!isLatest()) return;
    // The next digit tries again.
    if (pincodes === 'failed') held = '';
    take(pincodes);
  };
};

/** The first pincodes that begin with the digits. One that is listed twice has the name of its first area. */
export const matchPincodes = (pincodes: Found<PincodeEntry>, digits: string): Found<PincodeEntry> => {
  if (digits.length < 2) return undefined;
  if (!isList(pincodes)) return pincodes;
  const matches = new Map<string, PincodeEntry>();
  for (const entry of pincodes) {
    const [pincode] = pincodeAndArea(entry);
    if (pincode.startsWith(digits) && !matches.has(pincode)) matches.set(pincode, entry);
    if (matches.size === MOST_MATCHES) break;
  }
  return [...matches.values()];
};
