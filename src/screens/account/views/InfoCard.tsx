import { useStore } from 'zustand';
import { useAccount } from '../accountContext';
import type { InfoPage } from '../infoPages';
import { CardView } from './CardView';

/** A row of the account menu that leads to a page to read. */
export const InfoCard = ({ page, imagePath }: { page: InfoPage; imagePath: number }) => {
  const { info } = useAccount();
  const isBusy = useStore(info.store, ({ awaited }) => awaited === page);
  return (
    <CardView title={page.title} imagePath={imagePath} isBusy={isBusy} onPress={() => info.open(page)} />
  );
};
