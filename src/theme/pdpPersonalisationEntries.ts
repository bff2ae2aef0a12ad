import { StyleSheet } from 'react-native';
import { Color } from './color';
import { centred, outline, row, square } from './layout';
import { scaled } from './scaling';
import { lifted, topCorners } from './shapes';
import { unreadPdpPersonalisationEntries } from './unread/pdpPersonalisationEntries';

/** Texts and photos on a gift, digital gifts, and the label with the twinkling stars. */
export const pdpPersonalisationEntries = StyleSheet.create({
  ...unreadPdpPersonalisationEntries,

  // Photo slots
  photosOuterContainer: { flex: 1, aspectRatio: 1, margin: 0, borderRadius: 4 },
  photosInnerContainer: { width: '100%', height: '100%', borderRadius: 4 },
  closeIconView: {
    ...centred,
    position: 'absolute',
    top: 3,
    right: 3,
    padding: 2,
    elevation: 2,
    borderRadius: 18,
    backgroundColor: Color.WHITE,
    shadowColor: Color.BLACK,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 3,
  },
  enterOtherDetailsView: {
    ...lifted(1),
    ...row,
    ...outline(Color.GREY_3),
    marginBottom: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
  multiImageListContainer: {
    ...outline(Color.GREY_2),
    flexDirection: 'row',
    flexWrap: 'wrap',
    margin: 16,
    padding: 4,
    borderRadius: 8,
  },

  // Upload button and the uploaded file
  multiImageTabButtons: {
    ...row,
    flex: 1,
    justifyContent: 'center',
    height: scaled(39),
    borderWidth: 1,
    borderRadius: scaled(30),
  },
  multiImageTabConatiner: { flexDirection: 'row', gap: 12, margin: 16 },

  // Photo source sheet
  imageSelectionOptionContainer: { ...topCorners(16), paddingBottom: 16, backgroundColor: Color.WHITE },
  imageSelectionOptionTitle: { padding: 16, borderBottomWidth: 1, borderBottomColor: Color.GREY_2 },

  // Label with the stars
  animationMainView: { flexDirection: 'row' },
  starAnimationView: { position: 'absolute', top: scaled(-12), right: scaled(-15), alignItems: 'flex-end' },
  starAnimationImageFirst: square(scaled(20)),
  starAnimationImageSecond: { ...square(scaled(22)), marginStart: scaled(10) },
  starAnimationImageThird: { ...square(scaled(16)), marginTop: scaled(8), marginEnd: scaled(5) },
});
