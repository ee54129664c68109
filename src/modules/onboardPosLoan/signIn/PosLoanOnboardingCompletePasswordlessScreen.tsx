import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PhoneCodePage } from '@/components/codeEntry/PhoneCodePage';
import { useCodeForm } from '@/components/codeEntry/useCodeForm';
import { formatPhoneNumberForApi } from '@/core/format/phone';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { hasScope, SCOPES } from '@/core/session/claims';
import type { Session } from '@/core/session/types';
import { useAppDispatch } from '@/core/store/hooks';
import { useCompletePasswordless } from '@/domain/onboarding/signUp/useCompletePasswordless';
import { useCreateAuthUserIfNeeded } from '@/domain/onboarding/signUp/useCreateAuthUserIfNeeded';
import { updatePosLoanIdToken } from '@/domain/posLoan/posLoanOnboardingSlice';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';
import { useNextPosLoanPage } from '../useNextPosLoanPage';

type Props = NativeStackScreenProps<
  PosLoanOnboardingScreens,
  'PosLoanOnboardingCompletePasswordlessScreen'
>;

/** Signs the shopper in with the code from the text message, and makes a user of whoever is new. */
export function PosLoanOnboardingCompletePasswordlessScreen({ route }: Props) {
  const { phoneNumber, codeSentAt } = route.params;
  const completePasswordless = useCompletePasswordless('onboarding');
  const form = useCodeForm({
    loginType: 'sms',
    redeem: (otp) => completePasswordless({ username: formatPhoneNumberForApi(phoneNumber), otp }),
    goOn: useGoOn(),
  });
  return (
    <PhoneCodePage
      form={form}
      phoneNumber={phoneNumber}
      codeSentAt={codeSentAt}
      product="Loans"
      backgroundColor="backgroundSecondary"
    />
  );
}

/** An account that exists asks for a proof of its own first. */
function useGoOn() {
  const dispatch = useAppDispatch();
  const { open } = useNextPosLoanPage();
  const createUserIfNeeded = useCreateAuthUserIfNeeded();
  return async ({ idToken, token }: Session) => {
    if (idToken) dispatch(updatePosLoanIdToken(idToken));
    if (hasScope(SCOPES.MAGIC_LINK_STEP_UP, token.scope)) {
      return open({ name: 'PosLoanOnboardingSignInByAppScreen' });
    }
    if (hasScope(SCOPES.LOGIN_WITH_PASSCODE, token.scope)) {
      return open({ name: 'PosLoanOnboardingEnterPasscodeScreen' });
    }
    if (hasScope(SCOPES.VERIFY_LAST_FOUR_SSN, token.scope)) {
      return open({ name: 'PosLoanOnboardingVerifySSNScreen' });
    }
    const mustProveEmail = await createUserIfNeeded({
      productIntent: PRODUCT_TYPES.VANTU_POS_LOAN,
    });
    open({
      name: mustProveEmail
        ? 'PosLoanOnboardingProveEmailScreen'
        : 'PosLoanOnboardingStartApplicationScreen',
    });
  };
}
