import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { PersonalizedOption } from '@/base/product';
import { PageSheet } from '@/components/sheets/PageSheet';
import store, { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { usePdp } from '../pdpContext';
import { isPrintable, isTextMissing, savedText } from '../personal';
import { DigitalProductTextInput } from './DigitalProductTextInput';

const TextSheet = ({ field }: { field: PersonalizedOption }) => {
  const { personal } = usePdp();
  const [text, setText] = useState(() => savedText(store.getState().pdp, field));
  const isMissing = useAppSelector(({ pdp }) => isTextMissing(pdp, field));
  return (
    <View style={styles.box}>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
        {field.label}
      </Text>
      <DigitalProductTextInput
        personalizedDetails={field}
        screenName="PDP"
        personalisedMessage={text}
        onChangeText={(typed) => isPrintable(typed) && setText(typed)}
        onPressSaveBtn={() => personal.setpersonalisedMessage(field, text)}
        isError={isMissing}
      />
    </View>
  );
};

/** The sheets for texts and photos. */
export const PersonalSheets = () => {
  const { sheets } = usePdp();
  return (
    <PageSheet sheets={sheets} name="text" label="Your text">
      {(field) => <TextSheet field={field} />}
    </PageSheet>
  );
};

const styles = StyleSheet.create({
  box: { backgroundColor: Color.WHITE },
  title: { paddingTop: 16, paddingHorizontal: 16 },
});
