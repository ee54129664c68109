import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { CodeForm } from './CodeForm';
import { SignInPage, type SignInPageProps } from './SignInPage';
import type { useCodeForm } from './useCodeForm';
import './strings';

interface Props extends Pick<SignInPageProps, 'backgroundColor'> {
  form: ReturnType<typeof useCodeForm>;
  title?: string;
  subtitle: string;
  /** Has the code sent again. */
  resend: () => Promise<unknown>;
  testID?: string;
}

/** Asks for the code that was sent to an e-mail address. */
export function EmailCodePage(props: Props) {
  const { form, title, subtitle, resend, backgroundColor, testID } = props;
  const sendAgain = useSendAgain(resend);
  return (
    <SignInPage
      title={title ?? templateTs1('completePasswordlessTitle')}
      subtitle={subtitle}
      backgroundColor={backgroundColor}
    >
      <CodeForm
        form={form}
        onResendPress={() => {
          form.clear();
          void sendAgain();
        }}
        testID={testID}
      />
    </SignInPage>
  );
}

/** As often as the customer asks for it. */
function useSendAgain(resend: () => Promise<unknown>) {
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();
  const toast = useToast();
  const { uiProduct } = useGetProduct();
  return async () => {
    try {
      await resend();
      toast.show({ header: templateTs1('passwordlessCodeResendToast'), product: uiProduct });
    } catch {
      void track('LoginErrorModalDisplayed', { loginType: 'email' });
      dispatch(showErrorModal());
    }
  };
}
