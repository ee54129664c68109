import { IdentityStepUp } from '@/components/onboarding/banking/IdentityStepUp';
import { useCrossSellNavigation } from '@/domain/crossSell/outcomes';
import { TEST_IDS } from '../testIds';
import { DetailStepUp } from './DetailStepUp';
import { usePrepareOutcome } from './usePrepareOutcome';

export const CrossSellBankingVerifyNameScreen = () => (
  <DetailStepUp detail="name" prepareOutcome={usePrepareOutcome()} testID={TEST_IDS.VERIFY_NAME} />
);
export const CrossSellBankingVerifyDOBScreen = () => (
  <DetailStepUp detail="dob" prepareOutcome={usePrepareOutcome()} testID={TEST_IDS.VERIFY_DOB} />
);
export const CrossSellBankingVerifySSNScreen = () => (
  <DetailStepUp detail="tin" prepareOutcome={usePrepareOutcome()} testID={TEST_IDS.VERIFY_SSN} />
);

export function CrossSellBankingStartIdentityVerificationScreen() {
  const goOn = useCrossSellNavigation();
  return (
    <IdentityStepUp
      onDecided={(application) => goOn({ application, completeCrossSellOnApproval: true })}
    />
  );
}
