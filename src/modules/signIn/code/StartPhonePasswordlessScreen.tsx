import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PhoneNumberPage } from '@/components/codeEntry/PhoneNumberPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useSendFirstCode } from '@/domain/onboarding/signUp/useSendFirstCode';
import type { SignInRoutes } from '../routes';
import './strings';

type Props = NativeStackScreenProps<SignInRoutes, 'StartPhonePasswordless'>;

export function StartPhonePasswordlessScreen({ route, navigation }: Props) {
  const { phoneNumber, lastFour } = route.params;
  const { sendToPhone } = useSendFirstCode();
  return (
    <PhoneNumberPage
      subtitle={
        lastFour
          ? templateTs1('startPhonePasswordlessKnownSubtitle', { lastFour })
          : templateTs1('startPhonePasswordlessSubtitle')
      }
      phoneNumber={phoneNumber}
      onSubmit={async (typed) => {
        if (!(await sendToPhone(typed))) return;
        navigation.navigate('CompletePhonePasswordless', { codeSentAt: Date.now() });
      }}
      buttonAnalytics={['StartPhonePasswordlessButton']}
      testID="start-phone-passwordless"
    />
  );
}
