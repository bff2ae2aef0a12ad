/*
 * Checks the texts a shopper writes for a gift. The first test draws the page's fields and their
 * sheets over the real store and follows one message from the missing-field error through typing
 * to saving. The second draws the text field alone and checks its counter and its limit for
 * several sizes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { PersonalizedOption } from '@/base/product';
import { ActionTypes } from '@/store/actionTypes';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import { PdpProvider } from '../pdpContext';
import { openPage, request, sendTo } from '../testPage';
import { DigitalProductTextInput } from './DigitalProductTextInput';
import { PersonalizedInfo } from './PersonalizedInfo';
import { PersonalSheets } from './PersonalSheets';

testShop('2027-05-12T10:30:00+05:30');

test('a missing message is pointed at until it is saved, and only what can be printed is typed', async () => {
  const { page, leave } = await openPage(request(known.cakeOfThreeChoices));
  await sendTo('560038');
  // The spy only listens, and the real report still runs. It is set before drawing so that no call
  // is missed.
  const validation = jest.spyOn(page.reports, 'validation');
  render(
    <Provider store={store}>
      <PdpProvider value={page}>
        <PersonalizedInfo />
        <PersonalSheets />
      </PdpProvider>
    </Provider>,
  );
  // The glyphs' font arrives.
  await act(async () => undefined);
  expect(screen.queryByText(/This is required/)).toBeNull();
  // The same error is raised twice, as by two attempts to go on, yet only one report is expected
  // below.
  for (let press = 0; press < 2; press += 1)
    act(() => void store.dispatch(PdpAction.setRequiredFieldError(ActionTypes.PERSONALISED_TEXT_ERROR)));
  expect(screen.getByText(/This is required/)).toBeOnTheScreen();
  expect(validation.mock.calls).toEqual([['* This is required', 'Name to Print']]);

  fireEvent.press(screen.getByRole('button', { name: 'Message On Cake' }));
  const box = screen.getByPlaceholderText(/Message On Cake/);
  // First a curly apostrophe, then a straight one with an emoji. The second text replaces the
  // first, and what is saved is "Amma's day" without the emoji.
  fireEvent.changeText(box, 'Amma’s day');
  fireEvent.changeText(box, "Amma's day 🎂");
  fireEvent.press(screen.getByText('Save Message'));
  expect(screen.getByRole('button', { name: "Message On Cake, Amma's day" })).toBeOnTheScreen();
  expect(screen.queryByText(/This is required/)).toBeNull();
  // Leaving may still change state that the drawn views follow, hence `act`.
  act(leave);
});

// "Asha" has 4 letters. A size of 40 gives 4/40, and a missing one falls back to 25. A size of 0
// also becomes 25 on "Order Details", but stays 0 on "PDP".
test.each<
  [field: PersonalizedOption, screenName: 'PDP' | 'Order Details', counter: string, letters?: number]
>([
  [{ fieldName: 'name', maxSize: 40 }, 'PDP', '4/40', 40],
  [{ fieldName: 'name' }, 'PDP', '4/25', 25],
  [{ fieldName: 'msgOnCake', maxSize: 0 }, 'Order Details', '4/25', 25],
  [{ fieldName: 'msgOnCake', maxSize: 0 }, 'PDP', '4/0', undefined],
])('the field %j on %s counts %s', (field, screenName, counter, letters) => {
  const none = () => undefined;
  render(
    <DigitalProductTextInput
      personalizedDetails={{ ...field, label: 'Text', required: 'Y' }}
      screenName={screenName}
      personalisedMessage="Asha"
      onChangeText={none}
      onPressSaveBtn={none}
      isError={false}
    />,
  );
  expect(screen.getByText(counter)).toBeOnTheScreen();
  // The star before the label comes with `required: 'Y'`. `undefined` fits both a field without a
  // limit and no field at all, so the last row does not tell these apart.
  expect(screen.queryByPlaceholderText('*Text')?.props.maxLength).toBe(letters);
});
