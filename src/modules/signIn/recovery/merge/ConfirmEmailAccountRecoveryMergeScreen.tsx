import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useStartMerge } from './useStartMerge';
import '../strings';

export const ConfirmEmailAccountRecoveryMergeScreen = () => (
  <LowContentInterstitialTemplate
    title={templateTs1('accountRecoveryMergeConfirmTitle')}
    subtitle={templateTs1('accountRecoveryMergeConfirmSubtitle')}
    iconName="AccountSupport"
    backgroundColor="backgroundPrimary"
    {...useStartMerge()}
    testID="account-recovery-confirm"
  />
);
