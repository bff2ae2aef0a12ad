/*
 * Shows the photos of a gift either as a list to look at or as a form to fill. The form takes its
 * fields and actions from the digital product model, the given photos from usePhotos and the
 * running uploads from useUploads, and joins the last two by place. Presses go back to the model,
 * whose state brings the error line, the red places and the question before a removal. The form
 * therefore needs that model's provider above it; the list does not.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { PersonalizedOption } from '@/base/product';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import DailogBox from '@/components/sheets/DailogBox';
import { MultiImageIconText } from '@/components/texts/MultiImageIconText';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { pdpPersonalisationEntries as entries } from '@/theme/pdpPersonalisationEntries';
import { textStyle } from '@/theme/textStyle';
import { leastOf } from '@/utils/personalisationChecks';
import { useDigitalProduct, useDigitalProductState } from './digitalProductContext';
import { mostOf, nameOfField } from './fields';
import { ImageUploadInstruction } from './ImageUploadInstruction';
import { FreePlace, GivenPhoto, PhotoOnItsWay } from './PhotoTile';
import { useUploads } from './uploading';
import { useHasRoom, usePhotos } from './useGiven';

/**
 * Fixed text for the whole form, not worked out from the limits that a field carries.
 */
const INSTRUCTIONS = [
  'File size should be 100KB- 10MB only.',
  'Upload only JPEG or PNG.',
  'Please upload good quality image.',
  'Please ensure you have rights to use the image.',
];

/** "2 to 4 photos" */
const numberOf = (field: PersonalizedOption): string => {
  const [least, most] = [leastOf(field), mostOf(field)];
  // Where the least is not below the most, the most stands alone: 3 and 3 give "3 photos", while 0
  // and 4 give "Up to 4 photos".
  const range = least === 0 ? `Up to ${most}` : least < most ? `${least} to ${most}` : `${most}`;
  // The noun follows the upper number, as in "Up to 1 photo".
  return `${range} ${most === 1 ? 'photo' : 'photos'}`;
};

/**
 * A count of 0 makes this false, which React draws as nothing, so the line appears with the first
 * photo.
 */
const Uploaded = ({ count }: { count: number }) =>
  count > 0 && (
    <View style={styles.line}>
      <MultiImageIconText
        stringToShow={`${count} ${count === 1 ? 'Photo' : 'Photos'} Uploaded`}
        iconName="check-circle"
        imageColor={Color.GREEN}
        styles={styles.status}
      />
    </View>
  );

/**
 * A press on a free place hands over the field alone. The model fills the free places in turn, so
 * a photo can land in another place than the one that was pressed.
 */
const Photos = ({ field }: { field: PersonalizedOption }) => {
  const { addPhotos, askToRemove } = useDigitalProduct();
  const isAsked = useDigitalProductState((state) => state.isAsked);
  const photos = usePhotos(field);
  // Uploads of other fields are left out, since their places would be mistaken for places of this
  // grid.
  const underWay = useUploads().filter(({ fieldName }) => fieldName === field.fieldName);
  const count = photos.filter(Boolean).length;
  // Places are indexes from 0. A taken one gives an empty list, which flatMap drops: with photos
  // at 0 and 2 of four places, free is [1, 3].
  const free = photos.flatMap((address, place) => (address ? [] : place));
  // Marks as many free places, from the front, as are lacking to the least number. With a least of
  // 3 and one photo at place 0 of four, free is [1, 2, 3] and missing is [1, 2]. Without Math.max
  // a surplus of photos would make the end negative, and slice would then count from the back.
  const missing = free.slice(0, Math.max(0, leastOf(field) - count));
  return (
    <View>
      <View style={styles.title}>
        <Text role="heading" style={[textStyle.mPrimaryBlackBold, styles.name]}>
          {nameOfField(field)}
        </Text>
        <Text style={textStyle.sGrey5}>{numberOf(field)}</Text>
      </View>
      <View style={[entries.multiImageListContainer, styles.grid]}>
        {[...photos.entries()].map(([place, address]) => {
          // An upload goes before the stored address, so a place that has both shows the progress.
          const upload = underWay.find((other) => other.place === place);
          return (
            <View key={place} style={styles.place}>
              {upload ? (
                <PhotoOnItsWay upload={upload} />
              ) : address ? (
                <GivenPhoto
                  address={address}
                  name={`photo ${place + 1}`}
                  onRemove={() => askToRemove(field, place)}
                />
              ) : (
                <FreePlace isMissing={isAsked && missing.includes(place)} onPress={() => addPhotos(field)} />
              )}
            </View>
          );
        })}
      </View>
      <Uploaded count={count} />
    </View>
  );
};

/**
 * The tiles get no onRemove and so have no button. The address is the key here, so the same
 * address should not come twice.
 */
const PhotosToSee = ({ addresses }: { addresses: readonly string[] }) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <View style={[entries.multiImageListContainer, styles.grid]}>
      {addresses.map((address, index) => (
        <View key={address} style={styles.place}>
          <GivenPhoto address={address} name={`photo ${index + 1}`} />
        </View>
      ))}
    </View>
    <Uploaded count={addresses.length} />
  </ScrollView>
);

const PhotosToGive = () => {
  const { photoFields, onClickContinue, keepPhoto, removePhoto } = useDigitalProduct();
  // Being asked for more photos goes before the error of the last pick, so one message is shown at
  // a time.
  const error = useDigitalProductState(({ photoError, isAsked }) =>
    isAsked ? String.pleaseUploadPhotosToContinue : photoError,
  );
  const isRemoving = useDigitalProductState((state) => state.removing !== undefined);
  const hasRoom = useHasRoom(photoFields);
  const scroller = useRef<ScrollView>(null);
  // The error line stands at the end of the scrolled content, below the grids, and can be out of
  // sight until the page is scrolled down.
  const showError = () => {
    if (error) scroller.current?.scrollToEnd();
  };
  // Runs after the render that brought a changed error, when its line is already part of the
  // content.
  useEffect(showError, [error]);
  return (
    <>
      <ScrollView ref={scroller} style={styles.page} contentContainerStyle={styles.content}>
        {photoFields.map((field) => (
          <Photos key={field.fieldName} field={field} />
        ))}
        {hasRoom && (
          <View style={styles.line}>
            <ImageUploadInstruction stringToShow={INSTRUCTIONS} />
            {error !== '' && (
              <View role="alert">
                <MultiImageIconText
                  stringToShow={error}
                  iconName="error"
                  imageColor={Color.ERROR_RED}
                  styles={styles.status}
                />
              </View>
            )}
          </View>
        )}
      </ScrollView>
      <View style={styles.foot}>
        <ButtonVLR
          look="main"
          title="CONTINUE"
          onPress={() => {
            onClickContinue();
            // A second press that meets the same error does not change its text, so the effect
            // stays still and this call does the scrolling. It knows the error of the last render;
            // a new one is left to the effect.
            showError();
          }}
        />
      </View>
      <DailogBox
        visible={isRemoving}
        status={String.DeleteDialogContent}
        handleonCancel={keepPhoto}
        handleonOk={removePhoto}
        onTouchOutside={keepPhoto}
      />
    </>
  );
};

/**
 * The presence of the list decides, not its length: an empty list still gives the view without
 * buttons.
 */
interface MultiImageUploadScreenProps {
  /** The photos of a gift that is in the cart already: they can only be looked at. */
  personalisedImgUrls?: readonly string[];
}

/** The photos of a gift that takes several. */
export const MultiImageUploadScreen = ({ personalisedImgUrls }: MultiImageUploadScreenProps) =>
  personalisedImgUrls ? <PhotosToSee addresses={personalisedImgUrls} /> : <PhotosToGive />;

/**
 * Three places of 33.33% make 99.99% of the width, so they fit side by side.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingVertical: 16 },
  title: { ...row, gap: 8, justifyContent: 'space-between', paddingHorizontal: 16 },
  name: { flexShrink: 1 },
  grid: { marginVertical: 12 },
  place: { width: '33.33%', padding: 4 },
  line: { paddingHorizontal: 16, marginBottom: 16 },
  status: { ...row, gap: 8 },
  foot: { padding: 16, borderTopWidth: 1, borderTopColor: Color.GREY_2 },
});
