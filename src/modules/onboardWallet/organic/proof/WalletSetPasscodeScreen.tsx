import type { ComponentProps } from 'react';
import { SetPasscodeInOnboardingBaseScreen } from '@/components/onboarding/auth/SetPasscodeInOnboardingBaseScreen';
import { useLoader } from '@/core/loader/useLoader';
import { useDisableBackNavigation } from '@/core/navigation/useDisableBackNavigation';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { WalletOnboardingHeaderTitle } from '../../stack/progress';
import { FinishFailedAlert } from './FinishFailedAlert';
import { useFinishJoining } from './useFinishJoining';

type Look = Partial<
  Pick<
    ComponentProps<typeof SetPasscodeInOnboardingBaseScreen>,
    'HeaderTitle' | 'showWalletDealsBanner'
  >
>;

/** The passcode of someone new, after their application was approved. */
export function WalletSetPasscodeScreen(look: Look) {
  const dispatch = useAppDispatch();
  const joining = useFinishJoining();
  useLoader({ isLoading: joining.isFinishing, variant: 'opaque' });
  return (
    <>
      <NoWayBack />
      <SetPasscodeInOnboardingBaseScreen
        onSetPasscodeSuccess={joining.finish}
        onSetPasscodeUnrecoverableError={() => dispatch(showErrorModal())}
        HeaderTitle={look.HeaderTitle ?? WalletOnboardingHeaderTitle}
        showWalletDealsBanner={look.showWalletDealsBanner}
        testIDBase="wallet"
      />
      <FinishFailedAlert joining={joining} />
    </>
  );
}

/** The application below is decided. It comes first, so that the passcode's own step back still works. */
function NoWayBack() {
  useDisableBackNavigation();
  return null;
}
