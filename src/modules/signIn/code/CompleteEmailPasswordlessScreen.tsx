import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { SignInPage } from '@/components/codeEntry/SignInPage';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { AUTH0_EMAIL_REALM } from '@/core/auth/endpoints';
import { startEmailPasswordless } from '@/core/auth/signInRequests';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { CodeForm } from './CodeForm';
import { selectLoginEmail } from './loginSelectors';
import { useCodeForm } from './useCodeForm';
import './strings';

export function CompleteEmailPasswordlessScreen() {
  const email = useAppSelector(selectLoginEmail);
  const form = useCodeForm({ realm: AUTH0_EMAIL_REALM, username: email });
  const resend = useResendEmailCode(email);
  return (
    <SignInPage
      title={templateTs1('completePasswordlessTitle')}
      subtitle={templateTs1('completePasswordlessSubtitle', { contact: email })}
    >
      <CodeForm
        form={form}
        onResendPress={() => {
          form.clear();
          void resend();
        }}
      />
    </SignInPage>
  );
}

/** E-mails the code again, as often as it is asked for. */
function useResendEmailCode(email: string) {
  const { uiProduct } = useGetProduct();
  const toast = useToast();
  const track = useAnalyticsTrack();
  const dispatch = useAppDispatch();

  return async () => {
    try {
      await startEmailPasswordless(email);
      toast.show({ header: templateTs1('passwordlessCodeResendToast'), product: uiProduct });
    } catch {
      void track('LoginErrorModalDisplayed', { loginType: 'email' });
      dispatch(showErrorModal());
    }
  };
}
