/*
 * Collects a star rating and decides where the shopper goes next. The rating picks the picture and
 * text from ANSWERS, colours the stars and, on submit, leads to the store page or to openFeedBack.
 * Submitting doesn't clear the rating; that happens in forget, when the sheet reports that it is
 * closed.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { logError } from '@/base/errorLog';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import BottomPopUp from '@/components/sheets/BottomPopUp';
import { storePage } from '@/config/storePages';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { canOpenOutside, openOutside } from '@/platform/links';
import { Color } from '@/theme/color';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { textStyle } from '@/theme/textStyle';

interface RatingFormPopUpProps {
  /** 1 shows the sheet. */
  toValue: number;
  handleClose: () => void;
  openFeedBack: () => void;
}

/**
 * Stands twice in ANSWERS, for one and for two stars.
 */
const okay = { picture: icons.oneTwoStar, text: String.Its_Okay };
/**
 * Stands twice as well, for three and for four stars.
 */
const good = { picture: icons.threeFourStar, text: String.Good_Experience };
const amazing = { picture: icons.fiveStar, text: String.Amazing_Experience };

/** By the number of stars. */
const ANSWERS = [
  { picture: icons.noStar, text: String.Are_You_Enjoying_Vlr },
  okay,
  okay,
  good,
  good,
  amazing,
];

/**
 * Catches its own failures and logs them, which is why submit can call it without waiting or
 * handling a rejection.
 */
const openStorePage = async () => {
  try {
    if (await canOpenOutside(storePage)) await openOutside(storePage);
    else logError("Can't handle url:", storePage);
  } catch (error) {
    logError('An error occurred', error);
  }
};

/** Asks for one to five stars. Five lead to the store, fewer to the feedback form. */
export const RatingFormPopUp = ({ toValue, handleClose, openFeedBack }: RatingFormPopUpProps) => {
  // 0 means that no star was tapped and is also the first index of ANSWERS. The stars set 1 to 5,
  // so the rating stays within its six entries: 4 finds good, 5 finds amazing.
  const [rating, setRating] = useState(0);
  const answer = ANSWERS[rating];

  // No star is needed to submit: a rating of 0 goes to the feedback form like 1 to 4.
  const submit = () => {
    if (rating === 5) {
      openStorePage();
      // Closes 100 ms after the press, whether or not the store page has opened by then.
      setTimeout(handleClose, 100);
      return;
    }
    // The form is asked for before this sheet is told to close, and callers can rely on that
    // order.
    openFeedBack();
    handleClose();
  };

  // Without the reset, the next opening would still show the old stars.
  const forget = () => {
    setRating(0);
    handleClose();
  };

  // A rating of 3 colours the first three stars, but only the third is checked, as a radio group
  // has one choice.
  return (
    <BottomPopUp isVisible={toValue === 1} label={String.Share_Your_Feedback} closeModal={forget}>
      <View style={commonComponentStyle.feedBackContainter}>
        <Text role="heading" style={textStyle.xlBlackBold}>
          {String.Share_Your_Feedback}
        </Text>
        <View style={commonComponentStyle.ratingBoxContainer}>
          <Image source={answer?.picture} contentFit="contain" style={commonComponentStyle.ratingsImage} />
          <Text style={[textStyle.lBlackBold, styles.answer]}>{answer?.text}</Text>
          <Text style={[textStyle.mLightBlackMedium, commonComponentStyle.ratingCountText]}>
            {rating ? `${rating}/5` : String.Rate_Your_Experience}
          </Text>
          <View role="radiogroup" style={commonComponentStyle.starRatingView}>
            {[1, 2, 3, 4, 5].map((star) => (
              <Pressable
                key={star}
                accessibilityRole="radio"
                accessibilityLabel={star === 1 ? '1 star' : `${star} stars`}
                aria-checked={star === rating}
                onPress={() => setRating(star)}
                style={styles.star}
              >
                <MaterialIcons
                  aria-hidden
                  name="star"
                  size={34}
                  color={star <= rating ? Color.STAR_YELLOW : Color.C_GRAY}
                />
              </Pressable>
            ))}
          </View>
          <ButtonVLR look="main" title="Submit" onPress={submit} fontSize={18} style={styles.submit} />
        </View>
      </View>
    </BottomPopUp>
  );
};

/**
 * With 8 of padding on each side, a star of 34 gives a touch area of 50 by 50.
 */
const styles = StyleSheet.create({
  answer: { marginTop: 12, textAlign: 'center' },
  star: { padding: 8 },
  submit: { width: '90%', margin: 20 },
});
