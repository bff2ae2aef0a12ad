import { FeedBackFormPopUp } from '@/components/feedback/FeedBackFormPopUp';
import { MediaPopUp } from '@/components/feedback/MediaPopUp';
import { RatingFormPopUp } from '@/components/feedback/RatingFormPopUp';
import { useFeature } from '@/config/useFeature';
import { LoginAction } from '@/store/login';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The sheets that any screen can open over the home page through the shared state. */
export const FeedbackPopUps = () => {
  const dispatch = useAppDispatch();
  const { feedBackToValue, ratingToValue, mediaToValue } = useAppSelector(({ login }) => login);
  const isLoggedIn = useAppSelector(({ userReducer }) => userReducer.isLoggedIn);
  const mediaQueryEmail = useFeature((features) => features.mediaQueryEmail);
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
