/*
 * Shows the screen on which a gift with several photos gets its photos and its other details, one
 * of the two at a time. The screen builds a model from its route params and shares it through
 * context. The tab buttons write the model's `tab` through `show`, and the content reads the same
 * value, so both agree without passing props.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { Color } from '@/theme/color';
import { aboveBottomBar } from '@/theme/layout';
import { pdpPersonalisationEntries as entries } from '@/theme/pdpPersonalisationEntries';
import { textStyle } from '@/theme/textStyle';
import { useScreenModel } from '../../screenModel';
import { DigitalProductProvider, useDigitalProduct, useDigitalProductState } from './digitalProductContext';
import { DigitalProductModel, type Tab } from './digitalProductModel';
import { EnterOtherDetailsForDigital } from './EnterOtherDetailsForDigital';
import { MultiImageUploadScreen } from './MultiImageUploadScreen';

const TabButton = ({ tab, title }: { tab: Tab; title: string }) => {
  const { show } = useDigitalProduct();
  const isActive = useDigitalProductState((state) => state.tab === tab);
  return (
    <Pressable
      role="tab"
      aria-selected={isActive}
      onPress={() => show(tab)}
      style={[entries.multiImageTabButtons, isActive ? styles.active : styles.other]}
    >
      <Text style={isActive ? textStyle.sPrimaryBlackMedium : textStyle.sGrey5}>{title}</Text>
    </Pressable>
  );
};

const Tabs = () => {
  const { photoFields, otherFields } = useDigitalProduct();
  // Tabs make sense only with something on both sides. With three photo fields and no other field
  // the bar is gone, and the content rests on the `tab` that the model holds.
  if (photoFields.length === 0 || otherFields.length === 0) return null;
  return (
    <View role="tablist" style={entries.multiImageTabConatiner}>
      <TabButton tab="photos" title="Upload Photos" />
      <TabButton tab="details" title="Enter Other Details" />
    </View>
  );
};

const Details = () => {
  // `finishDetails` runs only after the form reports that all is done, not on each press of its
  // button.
  const { otherFields, finishDetails } = useDigitalProduct();
  return (
    <FormScroll style={styles.details}>
      <EnterOtherDetailsForDigital fields={otherFields} onDone={finishDetails} />
    </FormScroll>
  );
};

const Content = () => {
  const tab = useDigitalProductState((state) => state.tab);
  // Only the chosen side is mounted. Leaving the details drops the form's local state, such as its
  // marks on missing fields.
  return tab === 'photos' ? <MultiImageUploadScreen /> : <Details />;
};

/** Several photos for a gift, and whatever else makes it personal. */
export const DigitalProductScreen = () => {
  const { navigation, params } = useScreen<'DigitalProductScreen'>();
  // Passed as a function, so that rendering again does not by itself construct another model.
  const page = useScreenModel(() => new DigitalProductModel(params, navigation));
  return (
    <DigitalProductProvider value={page}>
      <View style={styles.page}>
        <Header leftIcon="back" headerTitle="Add A Photo" onPressBack={page.back} />
        <Tabs />
        <Content />
      </View>
    </DigitalProductProvider>
  );
};

/**
 * `details` has no padding because the form inside brings 16 of its own.
 */
const styles = StyleSheet.create({
  page: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  details: { padding: 0 },
  active: { borderColor: Color.PRIMARY_GREEN_DARK, backgroundColor: Color.GREY_1 },
  other: { borderColor: Color.GREY_3, backgroundColor: Color.WHITE },
});
