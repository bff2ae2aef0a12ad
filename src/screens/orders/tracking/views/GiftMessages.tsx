/*
 * Lists the texts written on the gift, and below them the free message card. The texts come from
 * the order and the card from what was written on this page. A press hands over to `edits`, which
 * takes care of the changing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { CustomFloatingView } from '@/components/fields/CustomFloatingView';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { textStyle } from '@/theme/textStyle';
import { textOf, textsAmong } from '../orderedPart';
import { useTrackOrder, useTrackOrderState } from '../trackOrderContext';

/** What is written on and beside the gift. */
export const GiftMessages = () => {
  const { edits } = useTrackOrder();
  const mayEdit = useFeature(({ editCakeCardMsg }) => editCakeCardMsg);
  const options = useTrackOrderState(({ orderedPart }) => orderedPart.personalizedOptions);
  // Undefined until a card has been written on this page; the row is there all the same, as the
  // way to add one.
  const cardMsg = useTrackOrderState(({ messageCard }) => messageCard?.cardMsg);
  // Missing options hide the whole block. An empty list does not: the heading and the texts fall
  // away, but the message card can still be added.
  if (!mayEdit || !options) return null;
  const texts = textsAmong(options);
  return (
    <View style={styles.block}>
      {texts.length > 0 && (
        <Text role="heading" style={textStyle.lPrimaryBlackBold}>
          {String.Gift_Messages}
        </Text>
      )}
      {texts.map((option) => (
        <CustomFloatingView
          key={option.fieldName}
          label={option.label ?? ''}
          value={textOf(option)}
          imgSrc={option.label === 'Message On Cake' ? icons.cake : undefined}
          rightIcon="chevron-right"
          handlePress={() => edits.personalisedMessagePress(option)}
          viewstyle={styles.row}
        />
      ))}
      <CustomFloatingView
        label="Add Free Message Card"
        value={cardMsg}
        imgSrc={icons.card}
        rightIcon="chevron-right"
        handlePress={edits.messageCardPress}
        viewstyle={styles.row}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: 16, padding: 16 },
  row: { marginHorizontal: 0 },
});
