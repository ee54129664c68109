import { EmailCodePage } from '@/components/codeEntry/EmailCodePage';
import { ProveEmailPage } from '@/components/codeEntry/proveEmail/ProveEmailPage';
import { useCodeForm } from '@/components/codeEntry/useCodeForm';
import { AUTH0_EMAIL_REALM } from '@/core/auth/endpoints';
import { startEmailPasswordless } from '@/core/auth/signInRequests';
import { useModal } from '@/core/hooks/useModal';
import { selectTamloGrvPoweredAuthFlow } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectLoginEmail } from '@/domain/onboarding/signUp/loginSelectors';
import { useFormSubmitOTP } from '@/domain/onboarding/signUp/useFormSubmitOTP';
import { useSignInNavigation } from '../useSignInNavigation';
import { UnassociatedUserModal } from './UnassociatedUserModal';
import './strings';

/** For the code that signs in, and for the one that proves an e-mail met while signing up. */
export function CompleteEmailPasswordlessScreen() {
  const { isInFlow } = useAppSelector(selectTamloGrvPoweredAuthFlow);
  const { replace } = useSignInNavigation();
  return isInFlow ? <ProveEmailPage onProven={() => replace('SetPasscode')} /> : <SignInByEmail />;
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
