import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { EmailCodePage } from '@/components/codeEntry/EmailCodePage';
import { ProveEmailPage } from '@/components/codeEntry/proveEmail/ProveEmailPage';
import { useCodeForm } from '@/components/codeEntry/useCodeForm';
import { AUTH0_EMAIL_REALM } from '@/core/auth/endpoints';
import { startEmailPasswordless } from '@/core/auth/signInRequests';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useModal } from '@/core/hooks/useModal';
import {
  selectProductIntent,
  selectTamloGrvPoweredAuthFlow,
} from '@/core/onboarding/onboardingSelectors';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectLoginEmail } from '@/domain/onboarding/signUp/loginSelectors';
import { useFormSubmitOTP } from '@/domain/onboarding/signUp/useFormSubmitOTP';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { useSignInNavigation } from '../useSignInNavigation';
import { UnassociatedUserModal } from './UnassociatedUserModal';
import '@/components/onboarding/strings';
import './strings';

/** For the code that signs in, and for the one that proves an e-mail met while signing up. */
export function CompleteEmailPasswordlessScreen() {
  const { isInFlow } = useAppSelector(selectTamloGrvPoweredAuthFlow);
  const { replace } = useSignInNavigation();
  useWayOut(isInFlow);
  return isInFlow ? <ProveEmailPage onProven={() => replace('SetPasscode')} /> : <SignInByEmail />;
}

/** Whoever joins the wallet can leave from here, as from its other pages. */
function useWayOut(isInFlow: boolean) {
  const navigation = useNavigation();
  const isForWallet = useAppSelector(selectProductIntent) === PRODUCT_TYPES.TAMLO;
  const { showOnboardingExitSpeedbump } = useExitOnboarding();
  const ask = useLatestRef(showOnboardingExitSpeedbump);
  useLayoutEffect(() => {
    if (!isInFlow || !isForWallet) return;
    const headerRight = createNavigationCloseButton({
      onPress: () =>
        ask.current({
          product: 'Wallet',
          subheader: templateTs1('onboardingExitSpeedbumpPreAuthSubheader'),
        }),
      analytics: ['DorvOnboardingExitButton'],
    });
    navigation.setOptions({ headerRight });
  }, [navigation, isInFlow, isForWallet, ask]);
}

function SignInByEmail() {
  const email = useAppSelector(selectLoginEmail);
  const unassociated = useModal();
  const login = useFormSubmitOTP({
    realm: AUTH0_EMAIL_REALM,
    username: email,
    onUnassociatedUser: unassociated.open,
  });
  return (
    <>
      <EmailCodePage
        form={useCodeForm({ loginType: AUTH0_EMAIL_REALM, ...login })}
        subtitle={templateTs1('completePasswordlessSubtitle', { contact: email })}
        resend={() => startEmailPasswordless(email)}
      />
      <UnassociatedUserModal
        isUnassociatedPhoneNumber={false}
        isVisible={unassociated.isVisible}
        closeModal={unassociated.close}
      />
    </>
  );
}
