/*
 * Draws the product's texts as an accordion, with its sections taken from the shared list
 * productProperties. The key of the open section is local state, and a press changes it, reports
 * an opening and has the page show its details block. Only the open section has its text rendered,
 * read from the gift in the store.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { LayoutAnimation, Pressable, StyleSheet, Text, View } from 'react-native';
import { HtmlText } from '@/components/texts/HtmlText';
import { Image } from '@/platform/image';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle } from '@/theme/textStyle';
import { productProperties, textOf, trackProductInfo } from '../description';
import { usePdp, usePdpState } from '../pdpContext';

/** What there is to read about the gift; one section is open at a time. */
export const ProductContentInfo = () => {
  const { blocks } = usePdp();
  const gift = useAppSelector(({ pdp }) => pdp.productDetails);
  const fromScreen = usePdpState(({ param }) => param.fromScreen);
  // One key and not a set of them: choosing a section replaces the last one, so no code is needed
  // to close it.
  const [selectedHeader, setSelectedHeader] = useState('');

  const press = (section: (typeof productProperties)[number]) => {
    // Compared with the state before the press. The open section gives false and is closed;
    // another section gives true and takes over at once, without a press to close the first.
    const isOpening = section.key !== selectedHeader;
    // It applies to the next layout change only, so it has to be set up before the state changes.
    LayoutAnimation.configureNext(LayoutAnimation.create(200, 'easeInEaseOut', 'opacity'));
    setSelectedHeader(isOpening ? section.key : '');
    // Closing is not reported, and a switch from one section to another reports just the new one.
    if (isOpening) trackProductInfo(section, fromScreen);
    blocks.show('details');
  };
  return (
    <View style={pdpStyles.prodDetailAccordionContainer}>
      {productProperties.map((section, index) => {
        const isOpen = section.key === selectedHeader;
        return (
          <View key={section.key} style={index > 0 && styles.line}>
            <Pressable
              role="button"
              aria-expanded={isOpen}
              onPress={() => press(section)}
              style={({ pressed }) => [styles.title, pressed && styles.pressed]}
            >
              <Image source={section.icon} tintColor={Color.PRIMARY_GREEN_DARK} style={square(24)} />
              <Text style={[textStyle.mPrimaryBlackMedium, styles.name]}>{section.title}</Text>
              <View style={isOpen && styles.turned}>
                <MaterialIcons aria-hidden name="add" size={20} color={Color.GREY_6} />
              </View>
            </Pressable>
            {isOpen && (
              <View style={styles.text}>
                <HtmlText html={textOf(section, gift)} />
              </View>
            )}
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { borderTopWidth: 1, borderTopColor: Color.GREY_2 },
  title: { ...row, gap: 12, minHeight: 52, paddingHorizontal: 16 },
  pressed: { opacity: 0.6 },
  name: { flex: 1 },
  turned: { transform: [{ rotate: '45deg' }] },
  text: {
    paddingHorizontal: 16,
    paddingTop: 4,
    paddingBottom: 16,
    borderTopWidth: 2,
    borderTopColor: Color.WHITE,
  },
});
