/*
 * Draws a thin band and beneath it one block for each entry of a fixed list, with icon and figure
 * together and the caption below. It takes no props and keeps no state, so a change of content is
 * a change of `figures`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { homeStyles } from '@/theme/homeStyles';
import { textStyle } from '@/theme/textStyle';

/**
 * Order matters: the first two entries get `trustedView` and the one after them `qcView`. Each
 * `figure` is also the React key and has to stay unique. A "\n" in a caption forces the line break
 * at that place.
 */
const figures = [
  { icon: icons.homeTrusted, figure: '25+', caption: 'Years of Trust\nand service' },
  { icon: icons.happyCustomer, figure: '108K+', caption: 'Happy customers\nserved' },
  { icon: icons.countries, figure: '70+', caption: 'Delivery to 70+ countries' },
];

/** Why one can trust the shop, in three figures. */
export const TrustBuilder = () => (
  <>
    <View style={styles.band} />
    <View style={homeStyles.trustedQcContainer}>
      {figures.map(({ icon, figure, caption }, index) => (
        <View key={figure} style={index < 2 ? homeStyles.trustedView : homeStyles.qcView}>
          <View style={homeStyles.trustedSubView}>
            <Image source={icon} style={homeStyles.trustedQcImage} />
            <Text style={textStyle.lBlackBold}>{figure}</Text>
          </View>
          <View style={homeStyles.trustedQcTextView}>
            <Text style={[textStyle.xsGrey5Medium, homeStyles.quickSearchSubmitButtonText]}>{caption}</Text>
          </View>
        </View>
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({ band: { height: 5, backgroundColor: Color.GREY_2 } });
