import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffectEvent, useLayoutEffect } from 'react';
import { BankingNameStep } from '@/components/onboarding/banking/BankingNameStep';
import { PrivacyLine } from '@/components/onboarding/banking/PrivacyLine';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { OnboardBankingRoutes } from '../../routes';
import { useOnboardBankingNavigation } from '../stack/useOnboardBankingNavigation';
import { TEST_IDS } from '../testIds';
import { useNameStep } from './useNameStep';

type Props = NativeStackScreenProps<OnboardBankingRoutes, 'OnboardBankingName'>;

export function OnboardBankingNameScreen({ route }: Props) {
  const application = useAppSelector(selectApplication);
  const { first_name = '', last_name = '' } = application?.people[0] ?? {};
  const openNextScreen = useOnboardBankingNavigation();
  const resume = useEffectEvent(() => {
    if (route.params?.isResumed && application) openNextScreen({ application });
  });
  // Before this page is seen; it lies below the next one, for the way back.
  useLayoutEffect(() => resume(), []);
  return (
    <BankingNameStep
      analyticsKey="OnboardBankingNameSubmitButton"
      knownNames={{ firstName: first_name, lastName: last_name }}
      onSubmit={useNameStep()}
      disclaimer={<PrivacyLine />}
      testID={TEST_IDS.NAME}
    />
  );
}
