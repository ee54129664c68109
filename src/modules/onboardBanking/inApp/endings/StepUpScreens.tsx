import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { InAppOnboardBankingRoutes } from '../../routes';
import { DetailStepUp, IdentityStepUp } from '../../StepUps';
import { logger } from '../logger';
import { useInAppOnboardBankingNavigation } from '../stack/useInAppOnboardBankingNavigation';
import { TEST_IDS } from '../testIds';

/** Where a detail leads that was sent anew. */
function useStepUp() {
  const { navigate } = useNavigation<NavigationProp<InAppOnboardBankingRoutes>>();
  return {
    flow: 'InAppOnboardBanking',
    logger,
    openNextScreen: useInAppOnboardBankingNavigation(),
    onTimedOut: () => navigate('InAppOnboardBankingApplicationError'),
  };
}

export const InAppOnboardBankingVerifyNameScreen = () => (
  <DetailStepUp {...useStepUp()} detail="name" testID={TEST_IDS.VERIFY_NAME} />
);
export const InAppOnboardBankingVerifyDOBScreen = () => (
  <DetailStepUp {...useStepUp()} detail="dob" testID={TEST_IDS.VERIFY_DOB} />
);
export const InAppOnboardBankingVerifySSNScreen = () => (
  <DetailStepUp {...useStepUp()} detail="tin" testID={TEST_IDS.VERIFY_SSN} />
);

export const InAppOnboardBankingStartIdentityVerificationScreen = () => (
  <IdentityStepUp openNextScreen={useInAppOnboardBankingNavigation()} />
);
