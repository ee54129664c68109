import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type RecoveryPageProps, useOpenRecoveryPage } from './RecoveryFlow';
import './strings';

/** Tells an applicant that their details are those of an account. */
export function RecoveryInterstitial({ flow, email }: RecoveryPageProps<'Interstitial'>) {
  const open = useOpenRecoveryPage(flow);
  return (
    <LowContentInterstitialTemplate
      iconName="AccountSupport"
      title={templateTs1('onboardBankingRecoveryInterstitialTitle')}
      subtitle={templateTs1('onboardBankingRecoveryInterstitialSubtitle')}
      onContinue={() => open('InitialOTP', { email })}
      testID={`${flow.testID}-recovery-interstitial`}
    />
  );
}
