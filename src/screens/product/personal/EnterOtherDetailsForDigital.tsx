/*
 * Draws the form for a gift's texts and files other than photos, and checks it when the shopper
 * wants to go on. Values are not held here: texts go out through `keepText`, files through
 * `addFile`, and both are read back through `useGiven`. The only local state is whether a save was
 * tried with something missing; from then on each incomplete field is marked until it is filled.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import type { PersonalizedOption } from '@/base/product';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { CustomFloatingInput } from '@/components/fields/CustomFloatingInput';
import { TextError } from '@/components/fields/TextError';
import { showToast } from '@/components/toasts/toasts';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { outline, row, square } from '@/theme/layout';
import { pdpPersonalisationEntries as entries } from '@/theme/pdpPersonalisationEntries';
import { textStyle } from '@/theme/textStyle';
import { getallowedMediaType, isText, nameOfField, sizesOf } from './fields';
import { addFile, keepText, onClickEnterOtherDetails } from './otherDetails';
import { UploadProgress } from './UploadProgress';
import { useUploads } from './uploading';
import { useGiven, useIsComplete } from './useGiven';

/** A text that needs more room than a line. */
const LONG = 60;

interface DetailProps {
  field: PersonalizedOption;
  /** The shopper wanted to go on without it. */
  isMissing: boolean;
}

const TextDetail = ({ field, isMissing }: DetailProps) => {
  // The first value given is the text. With none yet it is an empty string, so the input and the
  // counter below always have a string to work with.
  const [text = ''] = useGiven(field);
  // A `maxSize` that is missing, zero or not a number becomes undefined: no limit, no counter and
  // a single line. A limit of 60 still gets one line, since only more than `LONG` counts as long;
  // 61 gets the tall box.
  const most = Number(field.maxSize) || undefined;
  const isLong = (most ?? 0) > LONG;
  return (
    <View style={styles.detail}>
      <CustomFloatingInput
        name={field}
        label={nameOfField(field)}
        value={text}
        handleChangeText={keepText}
        maxLength={most}
        multiline={isLong}
        viewstyle={isLong ? styles.long : styles.line}
        aria-invalid={isMissing}
      />
      <View style={styles.below}>
        {isMissing ? <TextError label=" * This is required" /> : <View />}
        {most !== undefined && <Text style={textStyle.xsGrey5}>{`${text.length}/${most}`}</Text>}
      </View>
    </View>
  );
};

/**
 * Tells the allowed size and types. With sizes "1-5" and types mp3 and wav it reads "File size
 * between 1 - 5,Only mp3, wav."; without types the part from the comma on falls away. Only the
 * first hyphen is spaced out.
 */
const hintOf = (field: PersonalizedOption): string => {
  const types = getallowedMediaType(field).join(', ');
  return `File size between ${sizesOf(field).replace('-', ' - ')}${types && `,Only ${types}.`}`;
};

/**
 * A running upload goes before a saved file: while it lasts, its progress replaces the hint, the
 * tick and the arrow, even if an earlier file is saved. Otherwise a saved file shows the tick, and
 * an empty field shows the hint and the arrow.
 */
const FileDetail = ({ field, isMissing, onPress }: DetailProps & { onPress: () => void }) => {
  const isSaved = useGiven(field).length > 0;
  // Uploads are matched by field name, so each field finds its own among those under way.
  const upload = useUploads().find(({ fieldName }) => fieldName === field.fieldName);
  return (
    <View style={styles.detail}>
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [styles.file, isMissing && styles.missing, pressed && styles.pressed]}
      >
        <Image source={field.contentType === 'AUDIO' ? icons.microphone : icons.video} style={square(24)} />
        <View style={styles.texts}>
          <Text style={textStyle.mPrimaryBlackMedium}>{nameOfField(field)}</Text>
          {upload && <UploadProgress upload={upload} />}
          {!upload && !isSaved && <Text style={textStyle.sGrey5}>{hintOf(field)}</Text>}
        </View>
        {isSaved && !upload ? (
          <>
            <Image source={icons.success} style={square(18)} />
            <Text style={textStyle.sGreenMedium}>Saved</Text>
          </>
        ) : (
          !upload && <MaterialIcons aria-hidden name="chevron-right" size={24} color={Color.GREY_5} />
        )}
      </Pressable>
      {isMissing && <TextError label=" * This is required" />}
    </View>
  );
};

const Detail = ({
  fields,
  field,
  isAsked,
}: DetailsProps & { field: PersonalizedOption; isAsked: boolean }) => {
  const isComplete = useIsComplete([field]);
  // `isAsked` stays true after a failed save, so the mark goes as soon as this field is complete
  // and comes back if it is emptied.
  const isMissing = isAsked && !isComplete;
  // A text is edited in place, while a file field only starts `addFile`, which gets the whole list
  // beside its own field.
  return isText(field) ? (
    <TextDetail field={field} isMissing={isMissing} />
  ) : (
    <FileDetail field={field} isMissing={isMissing} onPress={() => addFile(fields, field)} />
  );
};

interface DetailsProps {
  fields: readonly PersonalizedOption[];
}

/** All that a gift takes beside photos. Each entry is kept at once. */
export const EnterOtherDetailsForDigital = ({ fields, onDone }: DetailsProps & { onDone: () => void }) => {
  // Starts false, so that an untouched form does not greet the shopper with errors.
  const [isAsked, setAsked] = useState(false);
  const save = () => {
    // Of the outcomes, "done" leads on and "missing" turns on the marks and the toast. With any
    // other outcome the form stays as it is and says nothing itself.
    const outcome = onClickEnterOtherDetails(fields);
    if (outcome === 'done') onDone();
    if (outcome !== 'missing') return;
    setAsked(true);
    showToast({ type: 'infoToast', text1: 'Please add details' });
  };
  // Field names serve as keys, so they have to differ within one gift.
  return (
    <View style={styles.page}>
      {fields.map((field) => (
        <Detail key={field.fieldName} fields={fields} field={field} isAsked={isAsked} />
      ))}
      <ButtonVLR look="main" title={String.Save_and_Continue} onPress={save} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16, backgroundColor: Color.WHITE },
  detail: { gap: 4 },
  // In line with the button.
  line: { marginHorizontal: 0 },
  long: { height: 96, marginHorizontal: 0 },
  below: { ...row, justifyContent: 'space-between', minHeight: 16 },
  file: { ...entries.enterOtherDetailsView, gap: 12, marginBottom: 0 },
  missing: outline(Color.ERROR_RED),
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: 4 },
});
