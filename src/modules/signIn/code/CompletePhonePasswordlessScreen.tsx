import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PhoneCodePage } from '@/components/codeEntry/PhoneCodePage';
import { useCodeForm } from '@/components/codeEntry/useCodeForm';
import { AUTH0_SMS_REALM } from '@/core/auth/endpoints';
import { formatPhoneNumberForApi } from '@/core/format/phone';
import { useModal } from '@/core/hooks/useModal';
import { useAppSelector } from '@/core/store/hooks';
import { selectLoginPhoneNumber } from '@/domain/onboarding/signUp/loginSelectors';
import { useFormSubmitOTP } from '@/domain/onboarding/signUp/useFormSubmitOTP';
import { useHandleOnboardUser } from '@/domain/onboarding/signUp/useHandleOnboardUser';
import type { SignInRoutes } from '../routes';
import { UnassociatedUserModal } from './UnassociatedUserModal';

type Props = NativeStackScreenProps<SignInRoutes, 'CompletePhonePasswordless'>;

export function CompletePhonePasswordlessScreen({ route, navigation }: Props) {
  const phoneNumber = useAppSelector(selectLoginPhoneNumber);
  const { handleOnboardUser } = useHandleOnboardUser();
  const unassociated = useModal();
  const login = useFormSubmitOTP({
    realm: AUTH0_SMS_REALM,
    username: formatPhoneNumberForApi(phoneNumber),
    onUnassociatedUser: unassociated.open,
  });
  return (
    <>
      <PhoneCodePage
        form={useCodeForm({ loginType: AUTH0_SMS_REALM, ...login })}
        phoneNumber={phoneNumber}
        codeSentAt={route.params.codeSentAt}
        onUseEmailPress={() => navigation.navigate('StartEmailPasswordless')}
      />
      <UnassociatedUserModal
        isVisible={unassociated.isVisible}
        closeModal={unassociated.close}
        onJoinPress={() => void handleOnboardUser()}
      />
    </>
  );
}
