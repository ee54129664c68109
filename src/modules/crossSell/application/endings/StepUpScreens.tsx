import type { ComponentProps } from 'react';
import { IdentityStepUp } from '@/components/onboarding/banking/IdentityStepUp';
import { useCrossSellNavigation } from '@/domain/crossSell/outcomes';
import { TEST_IDS } from '../testIds';
import { DetailStepUp } from './DetailStepUp';
import { usePrepareOutcome } from './usePrepareOutcome';

export const CrossSellBankingVerifyNameScreen = () => (
  <StepUp detail="name" testID={TEST_IDS.VERIFY_NAME} />
);
export const CrossSellBankingVerifyDOBScreen = () => (
  <StepUp detail="dob" testID={TEST_IDS.VERIFY_DOB} />
);
export const CrossSellBankingVerifySSNScreen = () => (
  <StepUp detail="tin" testID={TEST_IDS.VERIFY_SSN} />
);

const StepUp = (step: Pick<ComponentProps<typeof DetailStepUp>, 'detail' | 'testID'>) => (
  <DetailStepUp {...step} flow="CrossSellBanking" prepareOutcome={usePrepareOutcome()} />
);

export function CrossSellBankingStartIdentityVerificationScreen() {
  const goOn = useCrossSellNavigation();
  return (
    <IdentityStepUp
      onDecided={(application) => goOn({ application, completeCrossSellOnApproval: true })}
    />
  );
}
