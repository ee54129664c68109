import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { SignInPage } from '@/components/codeEntry/SignInPage';
import { AUTH0_SMS_REALM } from '@/core/auth/endpoints';
import { formatPhoneNumberForApi } from '@/core/format/phone/formatPhoneNumberForApi';
import { formatPhoneNumberForDisplay } from '@/core/format/phone/formatPhoneNumberForDisplay';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { SignInRoutes } from '../routes';
import { CodeForm } from './CodeForm';
import { selectLoginPhoneNumber } from './loginSelectors';
import { MissingOTPCodeModal } from './MissingOTPCodeModal';
import { useCodeForm } from './useCodeForm';
import { useResendCode } from './useResendCode';
import './strings';

type Props = NativeStackScreenProps<SignInRoutes, 'CompletePhonePasswordless'>;

export function CompletePhonePasswordlessScreen({ route, navigation }: Props) {
  const phoneNumber = useAppSelector(selectLoginPhoneNumber);
  const form = useCodeForm({
    realm: AUTH0_SMS_REALM,
    username: formatPhoneNumberForApi(phoneNumber),
    isNewCustomer: route.params.isNewCustomer,
  });
  const resend = useResendCode({ phoneNumber, dispatch: useAppDispatch() });
  const closeModal = () => resend.setIsMissingOTPCodeModalVisible(false);

  return (
    <SignInPage
      title={templateTs1('completePasswordlessTitle')}
      subtitle={templateTs1('completePasswordlessSubtitle', {
        contact: formatPhoneNumberForDisplay(phoneNumber),
      })}
    >
      <CodeForm form={form} onResendPress={() => resend.setIsMissingOTPCodeModalVisible(true)} />
      <MissingOTPCodeModal
        codeSentAt={Math.max(route.params.codeSentAt, resend.codeResentAt)}
        isVisible={resend.isMissingOTPCodeModalVisible}
        onClosePress={closeModal}
        onPrimaryPress={() => {
          closeModal();
          navigation.navigate('StartEmailPasswordless');
        }}
        onResendPress={() => {
          form.clear();
          resend.handleResendPress();
        }}
      />
    </SignInPage>
  );
}
