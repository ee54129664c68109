import { ApplicationTitle } from '@/components/onboarding/ApplicationTitle';
import { SetPasscodeInOnboardingBaseScreen } from '@/components/onboarding/auth/SetPasscodeInOnboardingBaseScreen';
import { useLoader } from '@/core/loader/useLoader';
import { FinishFailedAlert } from './FinishFailedAlert';
import { useFinishJoining } from './useFinishJoining';

/** The passcode of someone new, after their application was approved. */
export function WalletSetPasscodeScreen({ showDeals }: { showDeals?: boolean }) {
  const joining = useFinishJoining();
  useLoader({ isLoading: joining.isFinishing, variant: 'opaque' });
  return (
    <>
      <SetPasscodeInOnboardingBaseScreen
        onSetPasscodeSuccess={joining.finish}
        HeaderTitle={ApplicationTitle}
        showWalletDealsBanner={showDeals}
        testIDBase="wallet"
      />
      <FinishFailedAlert joining={joining} />
    </>
  );
}
