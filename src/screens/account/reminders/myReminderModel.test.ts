/*
 * Drives MyReminderModel and its form without a screen, against a test shop that holds the
 * reminders, records what is sent and can be told to refuse or delay an operation. A case fills
 * the shop, opens a page, calls the model as a shopper would, then compares the model's state with
 * what the shop holds or was sent. Some loads are not awaited by the call that starts them, so
 * cases poll until `isLoading` falls. Alerts, journal and login are set up anew before each test.
 */
import { pause } from '@/base/pause';
import type { CalenderParams } from '@/base/routes/listsAndDates';
import { describeInZones } from '@/base/testInZones';
import { toastLayer } from '@/components/toasts/toasts';
import { deleteReminders, saveReminder } from '@/network/operations/account';
import * as alert from '@/platform/alert';
import { journal } from '@/platform/journal';
import { shopperChanges } from '@/store/shopper';
import { setTime } from '../../../../scripts/testClock';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { MyReminderModel } from './myReminderModel';

const shop = testShop('2027-03-01T10:00:00+05:30');

/**
 * Reminders as the shop stores them, with `day` where the model has `occasionDate`. Ids run from
 * "1" in list order, so a list of ids shows gaps, repeats and wrong order at once.
 */
const saved = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    id: `${index + 1}`,
    name: `Friend ${index + 1}`,
    occasion: 'Birthday',
    relation: 'Friend',
    note: 'Likes tea',
    day: '2026-11-30',
  }));

const open = () => {
  const { navigation, went } = testNavigation();
  const page = new MyReminderModel({}, navigation);
  const state = () => page.store.getState();
  const ids = () => state().reminders.map(({ occasionReminderId }) => Number(occasionReminderId));
  // `isLoading` is true from construction on, so this ends only after a load has been started, by
  // `loadPage` or by opening the page.
  const settle = async () => {
    while (state().isLoading) await new Promise((resolve) => setTimeout(resolve, 5));
  };
  return { page, went, state, ids, settle };
};
const toast = () => toastLayer.getState().toast?.text1;
const sentCount = (name: string) => shop.sent.filter(({ operation }) => operation === name).length;

let alerts: jest.SpyInstance;
beforeEach(async () => {
  journal.clear();
  // Spying again on a function that is already spied on gives the same spy back; the reset keeps
  // calls of an earlier test out of the counts below.
  alerts = jest.spyOn(alert, 'showAlert').mockReset().mockReturnValue();
  await shop.logInAsha();
});

test('25 reminders come on three pages; a page that fails can be asked for again', async () => {
  shop.asha().reminders = saved(25);
  const { page, state, ids, settle } = open();
  await page.loadPage();
  // The second `loadMore` is dropped because the first is still loading: two requests in all, the
  // first page and the refused one.
  shop.faults.add({ operation: 'listReminders', kind: 'fail', reply: { status: 400 } });
  page.loadMore();
  page.loadMore();
  await settle();
  expect([ids().length, state().hasFailed, sentCount('listReminders')]).toEqual([10, true, 2]);
  // After a failure `loadMore` does nothing, so scrolling does not repeat a failing request.
  // `loadPage` asks for the same page again, as `viewIndex` has not moved. The lists grow 10, 20,
  // 25, and the last `loadMore` finds nothing more to ask for: four requests.
  page.loadMore();
  await page.loadPage();
  page.loadMore();
  await settle();
  page.loadMore();
  expect([ids(), sentCount('listReminders')]).toEqual([saved(25).map(({ id }) => Number(id)), 4]);
});

test('a list that begins anew takes nothing from a page of the old one that comes late', async () => {
  shop.asha().reminders = saved(12);
  const { page, state, ids, settle } = open();
  await page.loadPage();
  // The second page is held back for 150 ms while the removal reloads from page 0. That reload
  // takes a newer turn, so the late answer is ignored; the wait of 200 ms lets it arrive before
  // the ids are compared.
  shop.faults.add({ operation: 'listReminders', kind: 'late', ms: 150 });
  page.loadMore();
  const [first] = state().reminders;
  if (first) await page.remove(first);
  await settle();
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(ids()).toEqual([2, 3, 4, 5, 6, 7, 8, 9, 10, 11]);
  page.loadMore();
  await settle();
  expect(ids()).toEqual([2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
});

test('what a second phone has removed, added or changed is neither removed nor overwritten', async () => {
  shop.asha().reminders = saved(12);
  const { page, state, ids } = open();
  await page.loadPage();
  page.loadMore();
  while (state().isLoading) await pause(5);
  const [first, second, ...others] = state().reminders;
  const last = others.at(-1);
  if (!first || !second || !last) throw new Error('Twelve reminders are missing.');

  const appa = { name: 'Appa', relation: 'Father', occasion: 'Birthday', note: '' };
  const day = { partyId: '', day: '5', month: 'Mar', year: '2027' };
  const { occasionReminderId } = last;
  // These calls go straight to the network operations, as another phone would, so the model's list
  // still shows twelve old entries.
  await deleteReminders({ occasionReminderId, viewIndex: 0 });
  await saveReminder({ ...appa, ...day, occasionReminderId: '' });
  await saveReminder({ ...appa, ...day, name: 'Rohan', occasionReminderId: second.occasionReminderId });

  await page.edit(last);
  expect([state().isEditing, toast()]).toEqual([false, 'This reminder has been removed']);
  // No alert is due even if the shop refuses to delete what is gone: the model then reads the list
  // again, misses the id and counts the removal as done.
  await page.remove(last);
  expect(alerts).not.toHaveBeenCalled();
  expect(shop.asha().reminders.map(({ name }) => name)).toContain('Appa');
  expect(ids()).not.toContain(Number(occasionReminderId));

  await page.edit(second);
  expect(page.form.fields.values).toMatchObject({ name: 'Rohan', occasionDate: '2027-03-05' });
  page.closeForm();

  // `closeForm` starts a reload that nobody awaits, and `edit` reads the list as well, so two
  // requests may meet the fault.
  shop.faults.add({ operation: 'listReminders', kind: 'fail', reply: { status: 400 }, times: 2 });
  await page.edit(first);
  expect([state().isEditing, toast()]).toEqual([false, 'Please try after sometime']);
});

test('a refused removal changes nothing', async () => {
  shop.asha().reminders = saved(1);
  const { page, state, ids } = open();
  await page.loadPage();
  // After the refusal the model looks the reminder up again and still finds it, so it shows one
  // alert and leaves the list alone.
  shop.faults.add({ operation: 'deleteReminders', kind: 'fail', reply: { status: 400 } });
  const [reminder] = state().reminders;
  if (reminder) await page.remove(reminder);
  expect([ids(), alerts.mock.calls.length]).toEqual([[1], 1]);
});

test('a login that ends while a reminder is changed leads back to the same one, as it is by then', async () => {
  shop.asha().reminders = saved(2);
  const before = open();
  before.page.focus();
  await before.settle();
  const [, reminder] = before.state().reminders;
  if (reminder) await before.page.edit(reminder);
  before.page.form.fields.type('name', 'Rohan');
  // Another phone changes it, too, while the form is left open.
  shop.asha().reminders = saved(2).map((entry) => ({ ...entry, note: 'Likes coffee' }));
  // The clock moves on 61 seconds before the page gets focus again. The loop then waits until
  // `renew` has brought the other phone's note into the open form.
  setTime(new Date(Date.now() + 61_000).toISOString());
  before.page.focus();
  while (before.page.form.fields.values.note !== 'Likes coffee') await pause(5);
  // Closing ends the draft and drops the id of the edited reminder, yet both must be found again
  // here, because the login has ended first.
  shopperChanges.tell('ended');
  before.page.close();
  shop.asha().reminders = saved(2).map((entry) => ({ ...entry, day: '2027-01-05' }));

  shopperChanges.tell('back again');
  const after = open();
  after.page.focus();
  while (!after.state().isEditing) await pause(5);
  // The typed name comes from the draft, the date from the shop, which has changed it since.
  expect(after.page.form.fields.values).toMatchObject({
    occasionReminderId: '2',
    name: 'Rohan',
    occasionDate: '2027-01-05',
  });
  after.page.close();
});

describeInZones(() => {
  test('a reminder stays on its day when something else is changed, and goes to the day that is chosen', async () => {
    shop.asha().reminders = saved(1);
    const { page, went, state, settle } = open();
    await page.loadPage();
    const [reminder] = state().reminders;
    if (reminder) await page.edit(reminder);
    page.form.fields.type('name', 'Rohan');
    await page.form.save();
    // The text after the first space is read as form fields; their order must be that in which
    // `save` lists them.
    const sent = shop.sent.findLast(({ operation }) => operation === 'addEditReminderes')?.text ?? '';
    expect([...new URLSearchParams(sent.slice(sent.indexOf(' ') + 1)).keys()].join()).toBe(
      'occasion,note,occasionReminderId,partyId,day,month,year,name,relation',
    );
    await settle();
    expect(shop.asha().reminders).toEqual([{ ...saved(1)[0], name: 'Rohan' }]);
    expect(state().isEditing).toBe(false);

    page.add();
    page.form.fields.type('name', 'Mum');
    page.form.choose('relation', 'Mother');
    page.form.choose('occasion', 'Birthday');
    page.form.openCalendar();
    const [, screen, calendar] = went.at(-1) ?? [];
    expect(screen).toBe('Calender');
    // Stands in for the calendar screen, which answers day first: "05-03-2027" must become
    // 2027-03-05, not 3 May.
    (calendar as CalenderParams).returnData('05-03-2027');
    await page.form.save();
    await settle();
    expect(state().reminders.map(({ occasionDate }) => occasionDate)).toEqual(['2026-11-30', '2027-03-05']);
  });
});

test('only a saved reminder is told to the service that writes to the shopper', async () => {
  const { page } = open();
  const events = () =>
    journal.of('engagement').filter(({ details }) => details[0] === 'Occasion Reminder Saved');
  // All four missing fields are marked at once, and typing in one clears every mark.
  await page.form.save();
  const { errors } = page.form.fields.store.getState();
  expect(Object.keys(errors)).toEqual(['name', 'relation', 'occasion', 'occasionDate']);
  page.form.fields.type('name', 'M');
  expect(page.form.fields.store.getState().errors).toEqual({});

  page.form.fields.set({ relation: 'Mother', occasion: 'Birthday', occasionDate: '2027-03-05' });
  shop.faults.add({ operation: 'addEditReminderes', kind: 'fail', reply: { status: 400 } });
  await page.form.save();
  expect([events(), alerts.mock.calls.length, page.form.fields.values.name]).toEqual([[], 1, 'M']);
  await page.form.save();
  // `save` does not wait for the event, which first reads the sender's details from the
  // preferences.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(events()).toHaveLength(1);
  // Nothing is offered here that the shopper could have left as it was.
  expect(events()[0]?.details[1]).not.toHaveProperty('is_occasion_auto');
});
