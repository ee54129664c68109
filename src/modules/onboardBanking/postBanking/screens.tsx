import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { DirectDepositInterstitial } from '@/components/onboarding/banking/DirectDepositInterstitial';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppDispatch } from '@/core/store/hooks';
import { setShouldShowAttPrompt } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { requestAttTrackingPermission } from '@/platform/trackingPermission';
import { useNavigatePostBankingOnboarding } from './useNavigatePostBankingOnboarding';
import './strings';

export function DirectDepositInterstitialCrossSellScreen() {
  const goOn = useNavigatePostBankingOnboarding('DirectDepositInterstitialCrossSell');
  return <DirectDepositInterstitial isPostBankingOnboarding onDone={goOn} />;
}

/** Says what the question is for that Apple's system asks next. */
export function ATTPromptScreen() {
  const dispatch = useAppDispatch();
  const goOn = useNavigatePostBankingOnboarding('ATTPromptScreen');
  const runOneAtATime = useOneAtATime();
  const ask = () =>
    runOneAtATime(async () => {
      await requestAttTrackingPermission().catch(() => false);
      dispatch(setShouldShowAttPrompt(false));
      await goOn();
    });
  return (
    <LowContentInterstitialTemplate
      iconName="GenericRewardsBadge"
      title={templateTs1('attPromptTitle')}
      subtitle={templateTs1('attPromptSubtitle')}
      primaryAnalyticsKey="ATTPromptScreenButton"
      onContinue={ask}
      testID="att-prompt"
    />
  );
}
