import { pause } from '@/base/pause';
import { asRecord, asRecords } from '@/base/records';
import { testShop } from '../../scripts/testShop';
import { myReminder, saveReminder } from './operations/account';

const shop = testShop('2027-03-01T10:00:00+05:30');
const NOTE = 'Likes tulips';

test('an answer from before a change does not bring back what was', async () => {
  await shop.logInAsha();
  const readFirst = async () => {
    const { data } = await myReminder({ viewIndex: 0 });
    return asRecords(asRecord(data).remainders)[0];
  };
  shop.faults.add({ operation: 'listReminders', kind: 'aged', ms: 300 });
  const reading = readFirst();
  await pause(50);
  const [{ id: occasionReminderId, name, occasion, relation } = asRecord({})] = shop.asha().reminders;
  const day = { day: 4, month: 'May', year: 2027 };
  await saveReminder({ occasionReminderId, name, occasion, relation, note: NOTE, ...day });
  expect(await reading).toMatchObject({ occasionReminderId, note: NOTE });
});
