/*
 * Tests the text fields for what a shopper would notice while typing: the box survives changes
 * around it, the handlers get what they expect, and label, placeholder, glyphs and hidden
 * passwords behave. `Form` keeps the typed text where a test needs it to come back as `value`; the
 * other tests pass a fixed value and look only at the calls or the drawing. Fake timers hold the
 * label animations, so none of them runs on into the next test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { icons } from '@/assets/icons';
import { Color } from '@/theme/color';
import { VlrTextInput } from '@/unplaced/components/fields/VlrTextInput';
import { CustomFloatingInput } from './CustomFloatingInput';
import { FloatingLabelInput } from './FloatingLabelInput';

// Glyphs draw themselves again when their font has come.
jest.mock('expo-font', () => ({ isLoaded: () => true }));
// Labels go on moving after a test.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Draws one kind of field. `isChanged` asks for everything around the box that may come and go,
 * such as icons, a loader or another border.
 */
type DrawField = (text: string, setText: (text: string) => void, isChanged: boolean) => ReactNode;

/**
 * Holds the text as a page would, so what is typed returns to the field as its new `value`.
 */
const Form = ({ draw, isChanged = false }: { draw: DrawField; isChanged?: boolean }) => {
  const [text, setText] = useState('');
  return draw(text, setText, isChanged);
};

// Each row is a name for the report and a function that draws the field; the same steps then run
// for all three.
test.each<[string, DrawField]>([
  [
    'a boxed field',
    (value, setText, isChanged) => (
      <CustomFloatingInput
        label="Phone"
        name="phone"
        value={value}
        handleChangeText={(_, text) => setText(text)}
        disableAnimation={isChanged}
        showLoader={isChanged}
        leftIcon={isChanged ? 'phone' : undefined}
        rightIcon={isChanged ? 'clear' : null}
        viewstyle={isChanged && { borderColor: Color.ERROR_RED }}
      />
    ),
  ],
  [
    'a field with a picture',
    (value, setText, isChanged) => (
      <FloatingLabelInput
        label="Phone"
        name="phone"
        value={value}
        handleChangeText={(_, text) => setText(text)}
        isFrom={isChanged ? 'cartMessage' : undefined}
        showImageOnInput={isChanged}
        pic={icons.mobile}
        isFocused={isChanged}
      />
    ),
  ],
  [
    'a password',
    (value, setText) => (
      <VlrTextInput
        showText="Phone"
        name="phone"
        value={value}
        showPassword
        handleChangeText={(_, text, enableEyeIcon) => {
          setText(text);
          // This field gets no `isChanged`. It hands `enableEyeIcon` to the change handler
          // instead, which calls it along with storing the text.
          enableEyeIcon();
        }}
      />
    ),
  ],
])('%s stays the same box with the same text, whatever is drawn around it', (_, draw) => {
  render(<Form draw={draw} />);
  // Kept from the first drawing, to be compared with whatever box is found at the end.
  const box = screen.getByLabelText('Phone');
  fireEvent(box, 'focus');
  fireEvent.changeText(box, '98765 43210');
  // The extras appear while the box has the focus, and go again after the blur, so both directions
  // are tried.
  screen.rerender(<Form draw={draw} isChanged />);
  fireEvent(box, 'blur');
  screen.rerender(<Form draw={draw} />);

  // Another box would have neither the focus nor the caret.
  expect(screen.getByLabelText('Phone')).toBe(box);
  // The text must outlast both redraws as well, since the same box with an empty value would be no
  // better.
  expect(box).toHaveDisplayValue('98765 43210');
});

test('each field says in its own way what changed', () => {
  const change = jest.fn();
  render(
    <>
      <FloatingLabelInput label=" Name " name="userName" value="" handleChangeText={change} />
      <FloatingLabelInput isFrom="contactUs" label="Email*" value="" handleChangeText={change} />
      <CustomFloatingInput label="House" name={4} errorName="errorHouse" value="" handleChangeText={change} />
    </>,
  );
  fireEvent.changeText(screen.getByLabelText('Name'), 'Asha');
  fireEvent.changeText(screen.getByLabelText('Email*'), 'a@b.in');
  fireEvent.changeText(screen.getByLabelText('House'), '12');
  // There are three shapes of call: name and text; the text alone for `contactUs`; and name, text
  // and error name where an `errorName` is given. A name may be a number and is handed back as
  // one.
  expect(change.mock.calls).toEqual([['userName', 'Asha'], ['a@b.in'], [4, '12', 'errorHouse']]);
});

test('a resting label hides the placeholder that it would lie on', () => {
  render(
    <CustomFloatingInput
      label="City"
      placeholder="As on the map"
      name=""
      value=""
      handleChangeText={jest.fn()}
    />,
  );
  // Empty and without the focus, the field has its label lying in the box, so the placeholder is
  // left out until the focus comes.
  expect(screen.queryByPlaceholderText('As on the map')).toBeNull();
  fireEvent(screen.getByLabelText('City'), 'focus');
  expect(screen.getByPlaceholderText('As on the map')).toBeOnTheScreen();
});

test('only the expiry date hears of a backspace, and of no other key', () => {
  const onKeyPress = jest.fn();
  // Draws a new field for each call; `screen` then refers to the latest one, so the key goes to
  // that field.
  const press = (name: string, key: string) => {
    render(
      <CustomFloatingInput
        label={name}
        name={name}
        value=""
        handleChangeText={jest.fn()}
        onKeyPress={onKeyPress}
      />,
    );
    fireEvent(screen.getByLabelText(name), 'keyPress', { nativeEvent: { key } });
  };
  press('CardNumber', 'Backspace');
  press('expiryDate', '1');
  // Neither the right key in another field nor another key in the right field gets through; both
  // conditions must hold.
  expect(onKeyPress).not.toHaveBeenCalled();
  press('expiryDate', 'Backspace');
  expect(onKeyPress).toHaveBeenCalledTimes(1);
});

test('the glyph at the right does what it stands for', () => {
  const onPressClear = jest.fn();
  const onPressRightIcon = jest.fn();
  // Both fields share these handlers, so a glyph that called the wrong one would show up in the
  // counts.
  const handlers = { handleChangeText: jest.fn(), onPressClear, onPressRightIcon };
  render(
    <>
      <CustomFloatingInput {...handlers} name="a" rightIcon="clear" />
      <CustomFloatingInput {...handlers} name="b" rightIcon="contacts" />
    </>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'clear' }));
  // Looked at between the two presses, because the totals at the end would not tell which glyph
  // made which call.
  expect(onPressRightIcon).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'contacts' }));
  expect([onPressClear, onPressRightIcon].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test('a password is hidden until the shopper wants to see it', () => {
  // The change handler does nothing here, so the value changes only when the test draws the field
  // again.
  const password = (value: string) => (
    <VlrTextInput
      name="new"
      showText="Password"
      showPassword
      isShowEyeIcon
      value={value}
      handleChangeText={jest.fn()}
    />
  );
  render(password(''));
  // Even with `isShowEyeIcon` set there is no button while there is nothing to show.
  expect(screen.queryByRole('button')).toBeNull();

  screen.rerender(password('secret'));
  // A function, because the prop has to be read afresh after each press.
  const isHidden = () => screen.getByLabelText('Password').props.secureTextEntry;
  expect(isHidden()).toBe(true);
  fireEvent.press(screen.getByText('Show'));
  expect(isHidden()).toBe(false);
  fireEvent.press(screen.getByText('Hide'));
  expect(isHidden()).toBe(true);
});
