/*
 * Shows the reviews held by a ReviewsModel, with the average on top, a pager and one card for each
 * review. The model owns loading, paging and failure, while the screen only draws its state and
 * passes presses back to it. During a load the pager stays, but the cards give way to a spinner. A
 * failure offers another try, and the message for no reviews appears only when a load has ended
 * without failing.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { NoDataFound } from '@/components/waiting/NoDataFound';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { aboveBottomBar, centred, row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { getCurrencyIndianFormatted } from '@/utils/prices';
import { useModelState, useScreenModel } from '../../screenModel';
import { CustomReviewRating } from './CustomReviewRating';
import { PaginationComponent } from './PaginationComponent';
import { ReviewsModel } from './reviewsModel';
import { Stars } from './Stars';

/** All that buyers say of a gift or a category, page by page. */
export const ReviewScreen = () => {
  const { navigation, params } = useScreen<'ReviewScreen'>();
  // The model's methods are passed on as bare functions below, so they must keep their own `this`.
  const model = useScreenModel(() => new ReviewsModel(params, navigation));
  // Takes the whole state, because it is also spread into the pager, which picks `totalCount`,
  // `pageSize` and `currentPage` from it. Every change of the state therefore draws the screen
  // again.
  const state = useModelState(model, (all) => all);
  const { reviews, ratingValue, reviewCount, isLoading, hasFailed } = state;
  // The single reviews are halved for the cards, so a 9 becomes 4.5 of five, which the card rounds
  // up to 5. `ratingValue` is already out of five and is shown as it is.
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={String.reviews} onPressBack={model.back} />
      <ScrollView contentContainerStyle={styles.content}>
        {(isLoading || reviewCount > 0) && (
          <View style={styles.rating}>
            {reviewCount > 0 && (
              <>
                <Text style={textStyle.xxlBlackBold}>{ratingValue}</Text>
                <Stars rating={ratingValue} size={20} />
                <Text style={textStyle.mGrey5}>{`${getCurrencyIndianFormatted(reviewCount)} Reviews`}</Text>
              </>
            )}
          </View>
        )}
        <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
          What our users say about us
        </Text>
        <PaginationComponent {...state} onPageChange={model.showPage} />
        {isLoading && <LoaderCenter />}
        {hasFailed && <LoadFailed part="The reviews" onRetry={model.tryAgain} />}
        {!isLoading && !hasFailed && reviews.length === 0 && (
          <View style={styles.empty}>
            <NoDataFound message="Nobody has written a review yet" />
          </View>
        )}
        {!isLoading && (
          <View style={styles.list}>
            {reviews.map(({ id, reviewerName, reviewText, respondedDateMillis, overallRating }) => (
              <CustomReviewRating
                key={id}
                name={reviewerName}
                review={reviewText}
                date={respondedDateMillis}
                overallRating={overallRating / 2}
              />
            ))}
          </View>
        )}
      </ScrollView>
    </View>
  );
};

/**
 * The rating band has a minimum height, so it keeps its place while the first load runs and there
 * is no figure to show yet.
 */
const styles = StyleSheet.create({
  page: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  content: { flexGrow: 1, paddingBottom: 24 },
  rating: {
    ...row,
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    backgroundColor: Color.GREY_ACCORDION_BG,
  },
  title: { paddingTop: 20, paddingHorizontal: 16, textAlign: 'center' },
  empty: { ...centred, padding: 32 },
  list: { gap: 16, padding: 16 },
});
