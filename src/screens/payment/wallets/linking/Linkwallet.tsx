/*
 * Takes the code sent to the wallet's number and has it checked. `LinkCodeModel` owns the `code`
 * object, which the field, the resend line and the button share; its store gives back the fault
 * and the progress that are drawn here.
 */
import { Text } from 'react-native';
import { useStore } from 'zustand';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { useScreen } from '@/components/useScreen';
import { String } from '@/config/texts';
import { textStyle } from '@/theme/textStyle';
import type { CodeState } from '../../../login/code/codeCheck';
import { OneTimeCodeField } from '../../../login/code/OneTimeCodeField';
import { ResendCode } from '../../../login/code/ResendCode';
import { useScreenModel } from '../../../screenModel';
import { LinkingPage } from './LinkingPage';
import { LinkCodeModel, WALLET_CODE_LENGTH } from './linkCode';

/**
 * Serves as a selector on the code's store. It returns text or undefined, so the page redraws for
 * a fault only when the message changes.
 */
const describeFault = ({ fault }: CodeState): string | undefined => {
  if (fault === 'notDigits') return 'Enter only numerics';
  if (fault === 'lost') return String.Something_Went_Wrong_Please_try_Again;
  // No fault gives undefined and so no message; any fault not named above counts as a wrong code.
  return fault && 'Enter Valid Otp';
};

/** The second step of linking a wallet: the code that has come to its number. */
export const Linkwallet = () => {
  const { navigation, params } = useScreen<'Linkwallet'>();
  const page = useScreenModel(() => new LinkCodeModel(params, navigation));
  const error = useStore(page.code.store, describeFault);
  // Still busy once verified, so that the button does not come free again before the page is left.
  const isBusy = useStore(page.code.store, ({ isValidating, isVerified }) => isValidating || isVerified);
  return (
    <LinkingPage
      wallet="Mobikwik"
      onBack={page.back}
      button={<ButtonVLR look="main" title="Verify & Proceed" isBusy={isBusy} onPress={page.code.confirm} />}
    >
      <Text style={textStyle.lPrimaryBlack}>
        {'Please enter OTP sent on '}
        <Text style={textStyle.lPrimaryBlackBold}>{params.walletNumber}</Text>
      </Text>
      <OneTimeCodeField code={page.code} length={WALLET_CODE_LENGTH} error={error} autoFocus />
      <ResendCode code={page.code} onPress={page.resend} />
    </LinkingPage>
  );
};
