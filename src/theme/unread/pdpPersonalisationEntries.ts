/*
 * Styles the personalising of a product: the upload button, the uploaded picture, the text and
 * choice fields, and the sheet that asks for a photo source. Fields and buttons that can stand
 * together share the height scaled(38), so change that value in all of them at once.
 */
import { StyleSheet } from 'react-native';
import { Color } from '../color';
import { centred, outline, row, rowApart, square } from '../layout';
import { scaled } from '../scaling';

/**
 * customizedProductInput sets paddingVertical to 0 because Android gives text inputs padding of
 * their own, which could cut the text in a fixed height. It also sets a border width without a
 * colour, so the colour has to come from a style merged with it. animationView and personalisedImg
 * use flex-start to keep their own width instead of stretching across a column.
 */
export const unreadPdpPersonalisationEntries = StyleSheet.create({
  noDeliveryMsg: { marginTop: 8, textAlign: 'center' },
  personalizedText: { marginTop: 8, marginHorizontal: 16 },

  // Photo slots
  errorStyle: { marginTop: 4, marginHorizontal: 16 },

  // Upload button and the uploaded file
  personalisedButton: {
    ...row,
    ...outline(Color.VLR_GREEN_NEW),
    flex: 1,
    justifyContent: 'center',
    height: scaled(38),
    borderRadius: 4,
  },
  personalisedImgContainer: { ...row, ...outline(Color.GREY_2), padding: 6, borderRadius: 4 },
  personalisedImg: { alignSelf: 'flex-start', width: 116, height: 77, backgroundColor: Color.WHITE },
  customizedsedButton: {
    ...rowApart,
    ...outline(Color.GREY_2),
    height: scaled(38),
    marginTop: 12,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
  customizedProductInput: {
    height: scaled(38),
    paddingHorizontal: 12,
    paddingVertical: 0,
    borderWidth: 1,
    borderRadius: 10,
  },
  customiseInputPageIcons: { ...square(20), marginEnd: 8 },
  customizedsedButtonIcon: square(20),

  // Photo source sheet
  imageSelectionOptionButton: {
    ...centred,
    ...outline(Color.PRIMARY_GREEN),
    marginTop: 16,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 8,
  },

  // Label with the stars
  animationView: { alignSelf: 'flex-start', marginVertical: 8, marginHorizontal: 16 },
});
