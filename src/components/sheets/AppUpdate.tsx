/*
 * Draws the update prompt as a bottom sheet, in a form that can be put off or one that cannot. The
 * caller's flags pick the form and also decide whether the sheet shows at all. Heading and
 * description come from the feature settings, with built-in texts to fall back on. It keeps no
 * state: taps go to the caller, who hides the sheet by changing the flags.
 */
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { asText } from '@/base/records';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { Image } from '@/platform/image';
import { appWindow } from '@/platform/window';
import { checkoutPromptEntries as sheet } from '@/theme/checkoutPromptEntries';
import { Color } from '@/theme/color';
import { square } from '@/theme/layout';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { Layer } from './Layer';

interface AppUpdateProps {
  /** The shopper cannot go on without the update: there is no way to close the prompt. */
  isForceUpadate: boolean;
  /** The shopper may put it off. */
  isFlexiUpdate: boolean;
  /**
   * Not enough by itself: with both form flags false nothing is shown.
   */
  isUpdateAvailable: boolean;
  clickClose: () => void;
  clickUpdate: () => void;
}

/** Asks the shopper to fetch the newer version from the store. */
export const AppUpdate = ({
  isForceUpadate,
  isFlexiUpdate,
  isUpdateAvailable,
  clickClose,
  clickUpdate,
}: AppUpdateProps) => {
  // Only the form that can be put off uses the description; the forced one has a fixed sentence.
  const { title, description } = useFeature(({ appUpdatePopUp }) => appUpdatePopUp);
  // An empty text counts as missing here, because of || rather than ??, so the sheet and its
  // screen reader label are not left without a name.
  const heading = asText(title) || String.appUpdateTitle;
  // Built once, since both forms end in the same button.
  const update = (
    <ButtonVLR
      title={String.Update}
      onPress={clickUpdate}
      textStyles={textStyle.sWhiteMedium}
      style={[sheet.appUpdateButton, styles.button]}
    />
  );
  // Without onClose the Layer falls back on its own no-op, so back key and backdrop do nothing. It
  // then also counts as not closable and stays up while another page is in front.
  return (
    <Layer
      isVisible={isUpdateAvailable && (isForceUpadate || isFlexiUpdate)}
      onClose={isForceUpadate ? undefined : clickClose}
      isBackdropFading
      label={heading}
    >
      <View style={[sheet.feedBackDialog, styles.card]}>
        <Image source={icons.vlrLogo} style={styles.logo} />
        <Text role="heading" style={[textStyle.xlBlackBold, styles.text]}>
          {heading}
        </Text>
        {isFlexiUpdate && (
          <>
            <Text style={[textStyle.mBlack, styles.text]}>
              {asText(description) || String.appUpdateDescription}
            </Text>
            <View style={[sheet.showsubDetailOption, styles.buttons]}>
              <ButtonVLR
                title={String.Later}
                onPress={clickClose}
                textStyles={textStyle.sBlackMedium}
                style={[sheet.feedbackButton, styles.button]}
              />
              {update}
            </View>
          </>
        )}
        {isForceUpadate && (
          <>
            <Text style={[textStyle.mBlack, styles.text]}>To use this app, download the latest version.</Text>
            <View style={[sheet.showsubDetailOption, styles.buttons]}>{update}</View>
          </>
        )}
      </View>
    </Layer>
  );
};

/**
 * The system's bar is added to the bottom padding: a bar of 34 gives 24 + 34 = 58, which keeps the
 * buttons above it.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 24,
    paddingTop: 28,
    paddingBottom: 24 + appWindow.bottomBar,
    ...topCorners(16),
    backgroundColor: Color.WHITE,
  },
  logo: { ...square(48), marginBottom: 8 },
  text: { maxWidth: 272, textAlign: 'center' },
  buttons: { justifyContent: 'center', gap: 16, marginTop: 16 },
  button: { flex: 1, width: 'auto', borderRadius: 8 },
});
