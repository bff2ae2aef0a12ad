/*
 * Tests the form together with its field and its button: how typed text is tidied, checked and
 * sent, how errors show, and how a draft outlives a login that ended. Some tests drive a `Form`
 * alone through its methods; others draw the components and press or type, to see that the form's
 * state reaches the screen. `createForm` gives each test a fresh form with the same rules. The
 * alert is mocked, so a failed send can be counted without a dialog.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { shopperChanges } from '@/store/shopper';
import { FormButton } from './FormButton';
import { FormField } from './FormField';
import { Form } from './form';

// Glyphs draw themselves again when their font has come.
jest.mock('expo-font', () => ({ isLoaded: () => true }));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
// Labels go on moving after a test.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * A check gives the message to show, or an empty text when all is well.
 */
const filled = (text: string) => (text ? '' : 'Please fill this in');

/**
 * The rules name `phone` first although `name` comes first among the values, which lets a test
 * tell the two orders apart. `onFault` hears of each failed check.
 */
const createForm = (onFault?: (name: string, message: string) => void) =>
  new Form(
    { name: '', email: '', password: '', country: { code: '91' }, phone: '' },
    {
      phone: {
        kind: 'phone',
        tidy: (text) => text.replace(/\D/g, ''),
        // A check gets the other values as well: ten digits are asked for only while the country
        // code is 91.
        check: (phone, { country }) => (country.code !== '91' || phone.length === 10 ? '' : 'Ten digits'),
      },
      name: { check: filled },
      email: { kind: 'email', check: filled },
      password: { kind: 'password' },
    },
    onFault,
  );

// Marks become plain everywhere but in a password, which is kept to the letter. Only the email
// loses its outer spaces, and the phone loses its dash through `tidy`.
test.each([
  ['name', 'Máire O’Neil ', "Máire O'Neil "],
  ['name', '“Happy” – —', '"Happy" - -'],
  ['email', ' o’neil@velora.in ', "o'neil@velora.in"],
  ['password', ' it’s ', ' it’s '],
  ['phone', '98765-43210', '9876543210'],
] as const)('what is typed is taken as it is meant: %s', (name, typed, held) => {
  const form = createForm();
  form.type(name, typed);
  expect(form.values[name]).toBe(held);
});

test('the checks run in their order, and the first that fails shows its field', () => {
  const faults: string[] = [];
  const form = createForm((name, message) => faults.push(`${name}: ${message}`));
  const shown: string[] = [];
  for (const name of ['name', 'phone'] as const) {
    // The fields are placed with `name` first, so the order in which they are shown must come from
    // the rules.
    form.place(name, { isTyped: true, show: () => shown.push(name) });
  }
  const errors = () => form.store.getState().errors;

  expect(form.check()).toBe(false);
  // `name` and `email` are empty too, but the check stops at the first fault, so only one error
  // stands.
  expect(errors()).toEqual({ phone: 'Ten digits' });
  // One digit is still too short, yet typing takes the error away; the next `check` would bring it
  // back.
  form.type('phone', '1');
  expect(errors()).toEqual({});
  // With another country the empty phone passes, so the same check now gets as far as `name`.
  form.set({ country: { code: '44' } });
  expect(form.check()).toBe(false);
  expect(errors()).toEqual({ name: 'Please fill this in' });
  expect(shown).toEqual(['phone', 'name']);
  expect(faults).toEqual(['phone: Ten digits', 'name: Please fill this in']);
});

test('a form is sent once at a time, and keeps what was typed when that fails', async () => {
  const form = new Form({ name: 'Asha' });
  // Set anew by each send, so the test decides when the request fails.
  let fail = (_: Error): void => undefined;
  const send = jest.fn(
    () =>
      new Promise<void>((_, reject) => {
        fail = reject;
      }),
  );
  render(<FormButton form={form} title="Save" onPress={() => form.submit(send)} />);
  const press = () => {
    // A second goes by first, so that the next press is not just a quick double tap.
    jest.advanceTimersByTime(1000);
    fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  };
  press();
  expect(screen.getByRole('button', { busy: true })).toBeOnTheScreen();
  press();
  // Goes round the button, to show that the form itself refuses a second send while one is under
  // way.
  form.submit(send);
  expect(send.mock.calls).toEqual([[{ name: 'Asha' }]]);

  // The rejection is handled in later microtasks, which the awaited `act` lets run before the
  // checks.
  await act(async () => fail(new Error('no reply')));
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(form.values.name).toBe('Asha');
  // A failed send must free the form again, or this press would not lead to a second call.
  press();
  expect(send).toHaveBeenCalledTimes(2);
});

test('a field tells what is wrong with it, and "next" leads on past what is not typed', () => {
  const form = createForm();
  const page = (hasPhone: boolean) => (
    <>
      <FormField form={form} name="name" label="Name" />
      <FormField form={form} name="email" label="Email" />
      {hasPhone && <FormField form={form} name="phone" label="Phone" />}
    </>
  );
  render(page(true));
  // Reads the return keys of the first two fields only; whether the phone field is there decides
  // what the second one says.
  const keys = () => ['Name', 'Email'].map((label) => screen.getByLabelText(label).props.returnKeyType);
  expect(keys()).toEqual(['next', 'next']);
  const next = jest.spyOn(form, 'next');
  fireEvent(screen.getByLabelText('Email'), 'submitEditing');
  expect(next).toHaveBeenCalledWith('email');
  screen.rerender(page(false));
  // With the phone field gone, email is the last one that can be typed into, so its key changes
  // from "next" to "done".
  expect(keys()).toEqual(['next', 'done']);

  // Stands for an answer from the server: the error is put on the field without any check having
  // run.
  act(() => form.refuse('email', 'Another shopper has this address'));
  expect(screen.getByRole('alert')).toHaveTextContent('Another shopper has this address');
  // The same message is also the hint of the box, so it is heard when the box itself is reached.
  expect(screen.getByLabelText('Email').props.accessibilityHint).toBe('Another shopper has this address');
  fireEvent.changeText(screen.getByLabelText('Email'), 'a');
  expect(screen.queryByRole('alert')).toBeNull();
});

test('after a login that had ended only what was changed comes back, beside what is newer', () => {
  // Acts as a page that opens: `reset` sets the saved values, against which a change is told, and
  // `keepDraft` then returns the function that ends the keeping.
  const open = (saved: { name: string; email: string }) => {
    const form = createForm();
    form.reset(saved);
    return { form, close: form.keepDraft('Kamala') };
  };
  const { form, close } = open({ name: 'Kamala', email: 'old@example.com' });
  form.type('name', 'Kamala Devi');
  shopperChanges.tell('ended');
  // The end of the login empties the form at once, while the page is still open.
  expect(form.values).toMatchObject({ name: '', email: '' });
  close();

  shopperChanges.tell('back again');
  const later = open({ name: 'Kamala', email: 'new@example.com' });
  // The typed name comes back over the saved one. The email had not been touched, so the newer
  // saved address stays and the old one is not brought back.
  expect(later.form.values).toMatchObject({ name: 'Kamala Devi', email: 'new@example.com' });
  later.close();
});
