import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { PhoneNumberPage } from '@/components/codeEntry/PhoneNumberPage';
import { PosLoanOnboardingInStoreTermsAndConditions } from '@/components/posLoan/review/terms';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { selectPartnerChannel } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanInStoreFlowV2 } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { useSendFirstCode } from '@/domain/onboarding/signUp/useSendFirstCode';
import { useGetPosLoanPrefillDataQuery } from '@/domain/posLoan/posLoanApplicationApi';
import { posLoanOnboardingLogger as logger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';
import { OtherAmountButton } from '../inStore/OtherAmountButton';

/** Asks for the phone number, which the partner may know already. */
export function PosLoanOnboardingStartPasswordlessScreen() {
  const navigation = useNavigation<NavigationProp<PosLoanOnboardingScreens>>();
  const isInStore = isPosLoanInStoreFlowV2(useAppSelector(selectPartnerChannel));
  const { sendToPhone } = useSendFirstCode();
  const { startTimeTracking } = useTimeTracker();
  return (
    <PhoneNumberPage
      phoneNumber={useKnownNumber({ skip: isInStore })}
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
    >
      {isInStore ? (
        <>
          <PosLoanOnboardingInStoreTermsAndConditions />
          <OtherAmountButton />
        </>
      ) : null}
    </PhoneNumberPage>
  );
}

/** Nobody at the till is known to the partner. */
function useKnownNumber({ skip }: { skip: boolean }) {
  const posLoanId = useAppSelector(selectPosLoanIdV2) ?? '';
  const { data, isError } = useGetPosLoanPrefillDataQuery(
    { posLoanId },
    { skip: skip || !posLoanId },
  );
  const isKnown = data !== undefined;
  useEffect(() => {
    if (isKnown) logger.info('Pay Later Onboarding - Success - Get prefill');
    if (isError) {
      logger.error('Pay Later Onboarding - Failure - Get prefill with posloan id', { posLoanId });
    }
  }, [isKnown, isError, posLoanId]);
  return data?.phone_number;
}
