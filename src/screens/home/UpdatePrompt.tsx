import { useStore } from 'zustand';
import { AppUpdate } from '@/components/sheets/AppUpdate';
import { appUpdates } from './appUpdates';

/** An update that may wait is offered on the home page; a forced one stops the shopper on any page. */
export const UpdatePrompt = ({ form }: { form: 'forced' | 'flexible' }) => (
  <AppUpdate
    isUpdateAvailable={useStore(appUpdates.state, ({ prompt }) => prompt === form)}
    isForceUpadate={form === 'forced'}
    isFlexiUpdate={form === 'flexible'}
    clickClose={appUpdates.putOff}
    clickUpdate={appUpdates.accept}
  />
);
