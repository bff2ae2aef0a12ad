import { asRecord, asText, type LooseRecord } from '@/base/records';
import type { WalletsState } from '@/store/wallets';
import { priceText } from '@/utils/prices';

/** What the shop calls its store credit and the part of it that is used, and the badge beside its name. */
export const walletLabels = (walletInfo: LooseRecord) => {
  const { vlrcash, youused, new: badge } = asRecord(asRecord(walletInfo.wallet).label);
  return { vlrcash: asText(vlrcash), youused: asText(youused), badge: asText(badge) };
};

/** The balance of store credit, or a dash while nobody knows it. */
export const balanceText = ({ walletData }: WalletsState): string =>
  walletData ? priceText(walletData.balance || 0) : '–';
