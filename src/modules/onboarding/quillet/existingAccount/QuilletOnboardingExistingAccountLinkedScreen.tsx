import { selectQuilletContext } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ExistingAccountPage } from '../../existingAccount/ExistingAccountPage';
import { LeadSync } from '../../existingAccount/LeadSync';
import { GlobalTransfersOnboardingExistingAccountLinked } from './GlobalTransfersOnboardingExistingAccountLinked';
import '../strings';

/** Connects the visit at the desk with the account that the customer has, and says what is left to do. */
export const QuilletOnboardingExistingAccountLinkedScreen = () => (
  <LeadSync failedTitle={templateTs1('quilletLinkVisitFailedTitle')} testID="quillet-link-visit">
    <WhatIsLeft />
  </LeadSync>
);

function WhatIsLeft() {
  const context = useAppSelector(selectQuilletContext);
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
