/*
 * Draws the card through which the buyer gives files for a gift, or a single row when the fields
 * are all texts. `PersonalizedImage` gets one field or a whole group and picks between `Files` and
 * `Texts`; both pass the fields on to the same `files` method when pressed. What was given comes
 * from the store, what is on its way from `useUploads`, and the two together decide picture, title
 * and check mark. `Missing` adds the error below and reports it.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import type { PersonalizedOption } from '@/base/product';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { CustomFloatingView } from '@/components/fields/CustomFloatingView';
import { TextError } from '@/components/fields/TextError';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { centred, outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { ownEntries } from '../missing';
import { usePdp } from '../pdpContext';
import { getallowedMediaType, isPhoto, isText, mostOf, nameOfField, sizesOf } from '../personal/fields';
import { UploadProgress } from '../personal/UploadProgress';
import { pictureAt, useUploads } from '../personal/uploading';
import { useGiven, useIsComplete } from '../personal/useGiven';

interface PersonalizedImageProps {
  /** One field, or all of a gift that has many. */
  fields: readonly PersonalizedOption[];
}

/**
 * The name and its value are nested texts, so they wrap as one paragraph, with the check mark
 * beside them.
 */
const Fact = ({ name, text, isDone }: { name: string; text: string; isDone: boolean }) => (
  <View style={styles.fact}>
    <Text style={[textStyle.sGrey5, styles.factText]}>
      {`${name}: `}
      <Text style={textStyle.sPrimaryBlackMedium}>{text}</Text>
    </Text>
    {isDone && <Image source={icons.success} style={square(16)} />}
  </View>
);

/** What a field takes. */
const Facts = ({ field, isDone }: { field: PersonalizedOption; isDone: boolean }) => {
  // The field's own list of types wins. Without one a photo falls back to "Only JPEG or PNG", and
  // any other kind shows no format at all.
  const types = getallowedMediaType(field).join(', ');
  const usual = isPhoto(field) ? 'JPEG or PNG' : '';
  return (
    <>
      {(types || usual) && <Fact name="Format" text={`Only ${types || usual}`} isDone={isDone} />}
      <Fact name="File Size" text={sizesOf(field)} isDone={isDone} />
    </>
  );
};

/**
 * A photo field without an address shows the placeholder icon. Films and recordings get an icon of
 * their kind and ignore `address`.
 */
const Picture = ({ field, address }: { field: PersonalizedOption; address?: string }) => (
  <View style={styles.picture}>
    {isPhoto(field) ? (
      <Image
        source={address ?? icons.imagePickerBg}
        contentFit="cover"
        style={[StyleSheet.absoluteFill, styles.photo]}
      />
    ) : (
      <Image source={field.contentType === 'VIDEO' ? icons.video : icons.microphone} style={square(32)} />
    )}
  </View>
);

/** The last upload for the fields, and the picture that stands for them. */
const useFiles = (fields: readonly PersonalizedOption[]) => {
  // One field stands for the group: the first photo, or else the first field that is not a text.
  // `Files` is drawn only if such a field exists, so the `{}` is there for the type.
  const field = fields.find(isPhoto) ?? fields.find((other) => !isText(other)) ?? {};
  // The upload may belong to any field of the group, not just the one pictured.
  const upload = useUploads().find(({ fieldName }) => fields.some((other) => other.fieldName === fieldName));
  const [address] = useGiven(field);
  // The file on its way is pictured only if it is for the pictured field. Otherwise the first
  // address already given is used, so an upload for a second field does not change the picture of
  // the first.
  const shown =
    upload && upload.fieldName === field.fieldName ? upload.file.uri : address && pictureAt(address);
  return { field, upload, shown };
};

/**
 * The order of the checks is the rule: a finished group reads "Edit", not the group title, and a
 * field that takes 3 photos reads "Upload 3 Photos" even if the gift has a tool for customizing.
 */
const titleOf = (
  fields: readonly PersonalizedOption[],
  field: PersonalizedOption,
  isDone: boolean,
  hasTool: boolean,
): string => {
  if (isDone) return 'Edit';
  if (fields.length > 1) return String.customized_product;
  if (mostOf(field) > 1) return `Upload ${mostOf(field)} Photos`;
  if (!isPhoto(field)) return nameOfField(field);
  return hasTool ? 'Upload Photo and Customize' : String.select_photo;
};

const Files = ({ fields }: PersonalizedImageProps) => {
  const { files } = usePdp();
  const { field, upload, shown } = useFiles(fields);
  const isComplete = useIsComplete(fields);
  // `some` gives a boolean, so the card is drawn again only when the answer changes, not on each
  // new list of entries.
  const hasAny = useAppSelector(({ pdp }) =>
    ownEntries(pdp).some((entry) => fields.some(({ fieldName }) => fieldName === entry.fieldName)),
  );
  // Being complete is not enough: without an entry of its own a field must not read "Edit", and
  // while a new file is uploading the old one no longer counts as done.
  const isDone = hasAny && isComplete && !upload;
  const hasTool = useAppSelector(({ pdp }) => Boolean(pdp.productDetails?.hasPersonalizableUI));
  // Upload progress takes the place of the facts. These are shown for a single field only, and not
  // when the gift has a tool for customizing.
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Picture field={field} address={shown} />
        <View style={styles.facts}>
          <Text style={textStyle.mPrimaryBlackMedium}>
            {fields.length > 1 ? fields.map(({ label }) => label).join(', ') : nameOfField(field)}
          </Text>
          {upload ? (
            <UploadProgress upload={upload} />
          ) : (
            fields.length === 1 && !hasTool && <Facts field={field} isDone={isDone} />
          )}
        </View>
      </View>
      <ButtonVLR
        look="second"
        title={titleOf(fields, field, isDone, hasTool)}
        onPress={() => files.onPressUploadAndCustomizeButton(fields)}
        style={styles.button}
      />
    </View>
  );
};

const Texts = ({ fields }: PersonalizedImageProps) => {
  const { files } = usePdp();
  // The row says only that the texts are saved, not what they are, since several fields share it.
  const isDone = useIsComplete(fields);
  return (
    <CustomFloatingView
      label={String.customized_product}
      value={isDone ? 'Your texts are saved' : ''}
      handlePress={() => files.onPressUploadAndCustomizeButton(fields)}
      viewstyle={styles.row}
      rightIcon="chevron-right"
    />
  );
};

/** Points at what is missing, after an order that lacked it. */
const Missing = ({ fields }: PersonalizedImageProps) => {
  // The hint needs three things at once: an order that asked for the field, a field still
  // incomplete, and no upload running.
  const { reports } = usePdp();
  const isComplete = useIsComplete(fields);
  // The red border colour in the store serves as the flag, so this comparison must use the same
  // colour as the code that sets it. For a group, which can hold texts too, a text error counts as
  // well.
  const isAsked = useAppSelector(
    ({ pdp }) =>
      pdp.uploadPhoto.borderColor === Color.ERROR_RED || (fields.length > 1 && pdp.personalizedText.isError),
  );
  // Any running upload hides the hint, also one for another field.
  const isUnderWay = useUploads().length > 0;
  const isMissing = isAsked && !isComplete && !isUnderWay;
  // A ref, not state, as setting it must not draw again. It is never reset, so the lack is
  // reported once per mount, even if the buyer fills the field and empties it again.
  const hasReported = useRef(false);
  useEffect(() => {
    if (!isMissing || hasReported.current) return;
    hasReported.current = true;
    reports.validation(AppConstant.MENDATORY_PIN, String.Personalized_Image);
  }, [isMissing, reports]);
  return isMissing && <TextError label=" * This is required" />;
};

/** Takes photos, films and recordings for the gift. */
export const PersonalizedImage = ({ fields }: PersonalizedImageProps) => {
  // The heading must appear once, though each single field has a block of its own. A group has one
  // block and always shows it; with two photo fields, the first block shows it and the second does
  // not. Texts are skipped in the search, as they are listed elsewhere.
  const isFirst = useAppSelector(({ pdp }) => {
    const all = pdp.productDetails?.personalizedInfo?.personalizedOptions ?? [];
    return fields.length > 1 || all.find((field) => !isText(field))?.fieldName === fields[0]?.fieldName;
  });
  return (
    <View style={styles.block}>
      {isFirst && (
        <Text role="heading" style={textStyle.lPrimaryBlackBold}>
          {String.Add_Personalised_Details}
        </Text>
      )}
      {fields.every(isText) ? <Texts fields={fields} /> : <Files fields={fields} />}
      <Missing fields={fields} />
    </View>
  );
};

/**
 * `overflow: 'hidden'` on `picture` cuts the absolutely placed photo to the rounded box.
 */
const styles = StyleSheet.create({
  block: { gap: 12, paddingHorizontal: 16 },
  row: { marginHorizontal: 0 },
  card: { ...outline(Color.GREY_2), gap: 12, padding: 12, borderRadius: 8, backgroundColor: Color.WHITE },
  top: { ...row, gap: 12 },
  picture: {
    ...centred,
    ...square(84),
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Color.VLR_LIGHT_GREEN,
  },
  photo: { borderRadius: 8 },
  facts: { flex: 1, gap: 6 },
  fact: { ...row, gap: 6 },
  factText: { flexShrink: 1 },
  button: { alignSelf: 'stretch' },
});
