/*
 * Mounts three sheets by numbers in the shared login state: 1 puts a sheet on the page, and its
 * handleClose sets the number back to 0, which takes it off. Any code that can dispatch may
 * therefore open one without knowing this component. The code of each form comes through a dynamic
 * import.
 */
import { lateComponent } from '@/components/lateComponent';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { showAlert } from '@/platform/alert';
import { LoginAction } from '@/store/login';
import { useAppDispatch, useAppSelector } from '@/store/store';

/**
 * Closes through the sheet's own handleClose before the alert. Left at 1, the number would go on
 * marking the sheet as open, and setting it to 1 again would change nothing.
 */
const giveUp = ({ handleClose }: { handleClose: () => void }) => {
  handleClose();
  showAlert(String.some_thing_went_wrong);
};

// Their forms weigh as much as the rest of the home page, and few shoppers open one.
const FeedBackFormPopUp = lateComponent(
  async () => (await import('@/components/feedback/FeedBackFormPopUp')).FeedBackFormPopUp,
  giveUp,
);
const RatingFormPopUp = lateComponent(
  async () => (await import('@/components/feedback/RatingFormPopUp')).RatingFormPopUp,
  giveUp,
);
const MediaPopUp = lateComponent(
  async () => (await import('@/components/feedback/MediaPopUp')).MediaPopUp,
  giveUp,
);

/** The sheets that any screen can open over the home page through the shared state. */
export const FeedbackPopUps = () => {
  const dispatch = useAppDispatch();
  const { feedBackToValue, ratingToValue, mediaToValue } = useAppSelector(({ login }) => login);
  const isLoggedIn = useAppSelector(({ userReducer }) => userReducer.isLoggedIn);
  const mediaQueryEmail = useFeature((features) => features.mediaQueryEmail);
  // The conditions do not exclude one another. openFeedBack raises the feedback number but leaves
  // ratingToValue as it is, so the rating sheet goes only when its own number is reset.
  return (
    <>
      {feedBackToValue === 1 && (
        <FeedBackFormPopUp
          toValue={feedBackToValue}
          isLogggedIn={isLoggedIn}
          handleClose={() => dispatch(LoginAction.setFeedBackValue(0))}
        />
      )}
      {ratingToValue === 1 && (
        <RatingFormPopUp
          toValue={ratingToValue}
          handleClose={() => dispatch(LoginAction.setRatingValue(0))}
          openFeedBack={() => dispatch(LoginAction.setFeedBackValue(1))}
        />
      )}
      {mediaToValue === 1 && (
        <MediaPopUp
          toValue={mediaToValue}
          handleClose={() => dispatch(LoginAction.setMediaValue(0))}
          mediaQueryEmail={mediaQueryEmail}
        />
      )}
    </>
  );
};
