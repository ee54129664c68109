import { useToast } from 'vantu-ui/organisms/toast/useToast';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { QuestionPage, type QuestionPageProps } from '@/components/QuestionPage';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { CodeForm } from './CodeForm';
import type { useCodeForm } from './useCodeForm';
import './strings';

interface Props extends Pick<QuestionPageProps, 'backgroundColor' | 'footer'> {
  form: ReturnType<typeof useCodeForm>;
  /** Else the one that the onboarding is for. */
  product?: ProductName;
  title?: string;
  subtitle: string;
  /** Has the code sent again. */
  resend: () => Promise<unknown>;
  testID?: string;
}

/** Asks for the code that was sent to an e-mail address, or to whatever else can't be changed on the way. */
export function EmailCodePage(props: Props) {
  const { form, title, subtitle, resend, product, testID, ...page } = props;
  const sendAgain = useSendAgain(resend);
  return (
    <QuestionPage
      title={title ?? templateTs1('completePasswordlessTitle')}
      subtitle={subtitle}
      {...page}
    >
      <CodeForm
        form={form}
        product={product}
        onResendPress={() => {
          form.clear();
          void sendAgain();
        }}
        testID={testID}
      />
    </QuestionPage>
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
