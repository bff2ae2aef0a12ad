/*
 * Sorts the gift's fields into upload blocks and text rows and draws them in that order, followed
 * by the free card. Up to two fields are shown one by one, while more go as a single group to
 * `PersonalizedImage`. Saved texts and missing ones are read from the store, and pressing a row
 * goes to `personal`, so nothing is typed here.
 */
import { Fragment, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import type { PersonalizedOption } from '@/base/product';
import { CustomFloatingView } from '@/components/fields/CustomFloatingView';
import { TextError } from '@/components/fields/TextError';
import { ShimmerStarComponent } from '@/components/texts/ShimmerStarComponent';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import type { PdpState } from '@/store/pdp/state';
import { useAppSelector } from '@/store/store';
import { square } from '@/theme/layout';
import { usePdp } from '../pdpContext';
import { isTextMissing, savedText } from '../personal';
import { isText } from '../personal/fields';
import { Band } from './Band';
import { FreeCard } from './FreeCard';
import { PersonalizedImage } from './PersonalizedImage';

const TextRow = ({ field }: { field: PersonalizedOption }) => {
  const { personal } = usePdp();
  const text = useAppSelector(({ pdp }) => savedText(pdp, field));
  const isMissing = useAppSelector(({ pdp }) => isTextMissing(pdp, field));
  // The cake icon hangs on the exact label 'Message On Cake'; any other spelling gets no icon.
  return (
    <View>
      <CustomFloatingView
        label={field.label ?? ''}
        value={text}
        handlePress={() => personal.personalisedMessagePress(field)}
        imgSrc={field.label === 'Message On Cake' ? icons.cake : undefined}
        imgStyle={square(20)}
        viewstyle={styles.field}
        rightIcon="chevron-right"
      />
      {isMissing && <TextError label=" * This is required." />}
    </View>
  );
};

const Texts = ({ fields }: { fields: PersonalizedOption[] }) => {
  const { reports } = usePdp();
  // One report covers all text fields together and is sent once per mount: a second field found
  // missing later adds none.
  const hasReported = useRef(false);
  const isMissing = useAppSelector(({ pdp }) => fields.some((field) => isTextMissing(pdp, field)));
  useEffect(() => {
    if (!isMissing || hasReported.current) return;
    hasReported.current = true;
    reports.validation(AppConstant.MENDATORY_PIN, String.Name_to_Print);
  }, [isMissing, reports]);
  return (
    <View style={styles.texts}>
      <ShimmerStarComponent text={String.Add_Messages} />
      {fields.map((field) => (
        <TextRow key={field.fieldName} field={field} />
      ))}
    </View>
  );
};

const fieldsOf = ({ productDetails }: PdpState) => productDetails?.personalizedInfo?.personalizedOptions;

/** The fields that make the gift personal. Many are filled in together, on a page of their own. */
export const PersonalizedInfo = () => {
  // The empty list is added outside the selector. A new `[]` inside it would differ on each run
  // and draw the component again at every change of the store.
  const fields = useAppSelector(({ pdp }) => fieldsOf(pdp)) ?? [];
  const hasMany = fields.length > 2;
  // With a text and a photo, `texts` is [text] and `uploads` is [[photo]]. With three fields
  // `texts` is empty and `uploads` is [[a, b, c]], so a field never appears twice.
  const texts = hasMany ? [] : fields.filter(isText);
  const uploads = hasMany ? [fields] : fields.filter((field) => !isText(field)).map((field) => [field]);
  // The first field's name is the key of a group. The free card brings the title itself when no
  // text rows stand above it, also for a gift without any fields.
  return (
    <>
      {uploads.map((group) => (
        <Fragment key={group[0]?.fieldName}>
          <PersonalizedImage fields={group} />
          <Band />
        </Fragment>
      ))}
      {texts.length > 0 && <Texts fields={texts} />}
      <FreeCard hasTitle={texts.length === 0} />
    </>
  );
};

const styles = StyleSheet.create({
  texts: { rowGap: 12, paddingHorizontal: 16 },
  // In line with the other fields of the page.
  field: { marginHorizontal: 0 },
});
