import { asRecord, asText, type LooseRecord } from '@/base/records';

/** What the shop calls its store credit and the part of it that is used, and the badge beside its name. */
export const walletLabels = (walletInfo: LooseRecord) => {
  const { vlrcash, youused, new: badge } = asRecord(asRecord(walletInfo.wallet).label);
  return { vlrcash: asText(vlrcash), youused: asText(youused), badge: asText(badge) };
};
