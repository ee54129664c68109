import type { ProductName } from 'vantu-ui/theme/productNames';
import { QuestionPage, type QuestionPageProps } from '@/components/QuestionPage';
import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CodeForm } from './CodeForm';
import { MissingOTPCodeModal } from './MissingOTPCodeModal';
import type { useCodeForm } from './useCodeForm';
import { useResendCode } from './useResendCode';
import './strings';

interface Props extends Pick<QuestionPageProps, 'header' | 'footer' | 'backgroundColor'> {
  form: ReturnType<typeof useCodeForm>;
  phoneNumber: string;
  /** Milliseconds since the epoch. */
  codeSentAt: number;
  /** Leads to the way in by e-mail, where the phone number isn't what is being proven. */
  onUseEmailPress?: () => void;
  product?: ProductName;
}

/** Asks for the code that was texted to a phone number, to sign in or to sign up with it. */
export function PhoneCodePage(props: Props) {
  const { form, phoneNumber, codeSentAt, onUseEmailPress, product, ...page } = props;
  const resend = useResendCode({ phoneNumber, dispatch: useAppDispatch() });
  const closeModal = () => resend.setIsMissingOTPCodeModalVisible(false);
  return (
    <QuestionPage
      title={templateTs1('completePasswordlessTitle')}
      subtitle={templateTs1('completePasswordlessSubtitle', {
        contact: formatPhoneNumberForDisplay(phoneNumber),
      })}
      {...page}
    >
      <CodeForm
        form={form}
        product={product}
        onResendPress={() => resend.setIsMissingOTPCodeModalVisible(true)}
      />
      <MissingOTPCodeModal
        codeSentAt={Math.max(codeSentAt, resend.codeResentAt)}
        isOnboarding={!onUseEmailPress}
        isVisible={resend.isMissingOTPCodeModalVisible}
        onClosePress={closeModal}
        onPrimaryPress={() => {
          closeModal();
          onUseEmailPress?.();
        }}
        onResendPress={() => {
          form.clear();
          resend.handleResendPress();
        }}
      />
    </QuestionPage>
  );
}
