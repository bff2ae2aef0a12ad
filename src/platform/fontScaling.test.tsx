/*
 * Renders a text, an animated text and an input after the replacement, and checks that each has
 * font scaling turned off.
 */
import { render, screen } from '@testing-library/react-native';
import { Animated, Text, TextInput, View } from 'react-native';
import { ignoreSystemFontSize } from './fontScaling.native';

test('no text grows with the font size of the phone, floating labels included', async () => {
  // This comes before the elements are made, which would otherwise use the original components.
  ignoreSystemFontSize();
  await render(
    <View>
      <Text>gift</Text>
      <Animated.Text>label</Animated.Text>
      <TextInput value="typed" />
    </View>,
  );
  for (const text of [screen.getByText('gift'), screen.getByText('label'), screen.getByDisplayValue('typed')])
    expect(text.props.allowFontScaling).toBe(false);
});
