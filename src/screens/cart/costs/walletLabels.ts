import { asRecord, asText, type LooseRecord } from '@/base/records';

/** What the shop calls its store credit, and the part of it that is used. */
export const walletLabels = (walletInfo: LooseRecord): { vlrcash: string; youused: string } => {
  const { vlrcash, youused } = asRecord(asRecord(walletInfo.wallet).label);
  return { vlrcash: asText(vlrcash), youused: asText(youused) };
};
