import { EmailCodePage } from '@/components/codeEntry/EmailCodePage';
import { useCodeForm } from '@/components/codeEntry/useCodeForm';
import { AUTH0_EMAIL_REALM } from '@/core/auth/endpoints';
import { startEmailPasswordless } from '@/core/auth/signInRequests';
import { useModal } from '@/core/hooks/useModal';
import { selectTamloGrvPoweredAuthFlow } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectLoginEmail } from '@/domain/onboarding/signUp/loginSelectors';
import { useFormSubmitOTP } from '@/domain/onboarding/signUp/useFormSubmitOTP';
import { UnassociatedUserModal } from './UnassociatedUserModal';
import { useProveEmail } from './useProveEmail';
import './strings';

/** For the code that signs in, and for the one that proves an e-mail met while signing up. */
export function CompleteEmailPasswordlessScreen() {
  const { isInFlow } = useAppSelector(selectTamloGrvPoweredAuthFlow);
  return isInFlow ? <ProveEmail /> : <SignInByEmail />;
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

function ProveEmail() {
  const email = useAppSelector(selectLoginEmail);
  const { redeem, goOn, resend } = useProveEmail(email);
  return (
    <EmailCodePage
      form={useCodeForm({ loginType: AUTH0_EMAIL_REALM, redeem, goOn })}
      title={templateTs1('proveEmailTitle')}
      subtitle={templateTs1('proveEmailSubtitle', { email })}
      resend={resend}
    />
  );
}
