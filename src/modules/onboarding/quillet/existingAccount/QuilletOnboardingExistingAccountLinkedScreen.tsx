import { useState } from 'react';
import { WaitingStep } from '@/components/onboarding/WaitingStep';
import { selectQuilletContext } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ExistingAccountPage } from './ExistingAccountPage';
import { GlobalTransfersOnboardingExistingAccountLinked } from './GlobalTransfersOnboardingExistingAccountLinked';
import { useSyncLeadToExistingApplication } from './useSyncLeadToExistingApplication';
import '../strings';

/** Connects the visit at the desk with the account that the customer has, and says what is left to do. */
export function QuilletOnboardingExistingAccountLinkedScreen() {
  const context = useAppSelector(selectQuilletContext);
  const { handleSyncLead } = useSyncLeadToExistingApplication();
  const [isLinked, setIsLinked] = useState(false);
  if (!isLinked) {
    return (
      <WaitingStep
        task={async () => {
          await handleSyncLead();
          setIsLinked(true);
        }}
        failedTitle={templateTs1('quilletLinkVisitFailedTitle')}
        testID="quillet-link-visit"
      />
    );
  }
  if (context === 'GLOBAL_TRANSFER') return <GlobalTransfersOnboardingExistingAccountLinked />;
  return context === 'CHECK' ? (
    <ExistingAccountPage
      title={templateTs1('checkDepositExistingTitle')}
      subtitle={templateTs1('checkDepositExistingSubtitle')}
    />
  ) : (
    <ExistingAccountPage
      title={templateTs1('genericExistingTitle')}
      subtitle={templateTs1('genericExistingSubtitle')}
    />
  );
}
