import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { PhoneNumberPage } from '@/components/codeEntry/PhoneNumberPage';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { useAppSelector } from '@/core/store/hooks';
import { useSendFirstCode } from '@/domain/onboarding/signUp/useSendFirstCode';
import { useGetPosLoanPrefillDataQuery } from '@/domain/posLoan/posLoanApplicationApi';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';

/** Asks for the phone number, which the partner may know already. */
export function PosLoanOnboardingStartPasswordlessScreen() {
  const navigation = useNavigation<NavigationProp<PosLoanOnboardingScreens>>();
  const posLoanId = useAppSelector(selectPosLoanIdV2) ?? '';
  const { data: prefill } = useGetPosLoanPrefillDataQuery({ posLoanId }, { skip: !posLoanId });
  const { sendToPhone } = useSendFirstCode();
  const { startTimeTracking } = useTimeTracker();
  return (
    <PhoneNumberPage
      phoneNumber={prefill?.phone_number}
      onSubmit={async (phoneNumber) => {
        startTimeTracking('Submit', { eventContext: 'Pay Later Onboarding' });
        if (!(await sendToPhone(phoneNumber))) return;
        navigation.navigate('PosLoanOnboardingCompletePasswordlessScreen', {
          phoneNumber,
          codeSentAt: Date.now(),
        });
      }}
      buttonAnalytics={['PosLoanOnboardingStartPasswordlessButton']}
      product="Loans"
      backgroundColor="backgroundSecondary"
      testID="pos-loan-onboarding-start-passwordless"
    />
  );
}
