import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PhoneNumberPage } from '@/components/codeEntry/PhoneNumberPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useSendFirstCode } from '@/domain/onboarding/signUp/useSendFirstCode';
import type { SignInRoutes } from '../routes';
import './strings';

type Props = NativeStackScreenProps<SignInRoutes, 'StartPhonePasswordless'>;

export function StartPhonePasswordlessScreen({ route, navigation }: Props) {
  const { sendToPhone } = useSendFirstCode();
  return (
    <PhoneNumberPage
      subtitle={templateTs1('startPhonePasswordlessSubtitle')}
      phoneNumber={route.params.phoneNumber}
      onSubmit={async (phoneNumber) => {
        if (!(await sendToPhone(phoneNumber))) return;
        navigation.navigate('CompletePhonePasswordless', { codeSentAt: Date.now() });
      }}
      buttonAnalytics={['StartPhonePasswordlessButton']}
      testID="start-phone-passwordless"
    />
  );
}
