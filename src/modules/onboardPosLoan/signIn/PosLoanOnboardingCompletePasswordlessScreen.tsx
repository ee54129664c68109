import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PhoneCodePage } from '@/components/codeEntry/PhoneCodePage';
import { useCodeForm } from '@/components/codeEntry/useCodeForm';
import { formatPhoneNumberForApi } from '@/core/format/phone';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { hasScope, SCOPES } from '@/core/session/claims';
import { getSession } from '@/core/session/getSession';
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

/** What an account that exists asks for first, by the scope of its token. */
const PROOFS = [
  [SCOPES.MAGIC_LINK_STEP_UP, 'PosLoanOnboardingSignInByAppScreen'],
  [SCOPES.LOGIN_WITH_PASSCODE, 'PosLoanOnboardingEnterPasscodeScreen'],
  [SCOPES.VERIFY_LAST_FOUR_SSN, 'PosLoanOnboardingVerifySSNScreen'],
] as const;

const findProof = (session?: Session) =>
  PROOFS.find(([scope]) => hasScope(scope, session?.token.scope))?.[1];

function useGoOn() {
  const dispatch = useAppDispatch();
  const { open } = useNextPosLoanPage();
  const createUserIfNeeded = useCreateAuthUserIfNeeded();
  return async (session: Session) => {
    if (session.idToken) dispatch(updatePosLoanIdToken(session.idToken));
    const proof = findProof(session);
    if (proof) return open({ name: proof });
    const mustProveEmail = await createUserIfNeeded({
      productIntent: PRODUCT_TYPES.VANTU_POS_LOAN,
    });
    if (mustProveEmail) return open({ name: 'PosLoanOnboardingProveEmailScreen' });
    // The token may have learned only now whose account it is.
    open({ name: findProof(await getSession()) ?? 'PosLoanOnboardingStartApplicationScreen' });
  };
}
