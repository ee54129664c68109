/*
 * Offers to join an earlier account, in a general form and in one with the colours of the credit
 * product. Both spread the result of the same local hook, which asks for a code and then moves to
 * the screen named in the answer, or to the terminal screen when the request fails.
 */
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { productTemplateColors } from '@/components/onboarding/productTemplateColors';
import { baseLogger } from '@/core/logger/baseLogger';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAccountRecoveryMerge } from '@/domain/onboarding/accountMerge/useAccountRecoveryMerge';
import { useAccountRecoveryNavigation } from '../useAccountRecoveryNavigation';
import { useTrackMerge } from './useTrackMerge';
import '../strings';

const logger = baseLogger.extend('AccountRecoveryMerge');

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

export function ConfirmEmailAccountRecoveryMergeCreditScoreScreen() {
  // These colours are spread after backgroundColor below, so an entry of that name among them
  // would win.
  const { product, productColor, ...colors } = productTemplateColors(
    PRODUCT_TYPES.VANTU_CREDIT_INSIGHTS,
  );
  return (
    <LowContentInterstitialTemplate
      title={templateTs1('onboardCreditScoreRecoveryInterstitialTitle')}
      subtitle={templateTs1('onboardCreditScoreRecoveryInterstitialSubtitle')}
      iconName="AccountSupport"
      backgroundColor="backgroundPrimary"
      {...colors}
      {...useStartMerge()}
      testID="account-recovery-confirm-credit-score"
    />
  );
}

/** Goes on to the code, once it is on its way. */
function useStartMerge() {
  const { startAccountRecovery, isStartAccountRecoveryLoading } = useAccountRecoveryMerge();
  const { navigate } = useAccountRecoveryNavigation();
  const { origin, trackMerge } = useTrackMerge();

  const start = async () => {
    try {
      // The answer names the next screen, so the customer stays here, with the loading state,
      // until the request has succeeded.
      const nextScreen = await startAccountRecovery();
      trackMerge('confirmAccountRecoverySuccess');
      navigate(nextScreen);
    } catch (error) {
      // Success and failure go out under two event names, and the failure carries its error along.
      trackMerge('confirmAccountRecovery', { error });
      const event = 'confirmAccountRecoveryMerge';
      logger.error('Failed to start account recovery', { error, origin, event });
      navigate('AccountRecoveryMergeTerminal');
    }
  };
  // A failed request is dealt with inside start, so its promise can be dropped and the template
  // gets a callback that returns nothing.
  return { onContinue: () => void start(), loading: isStartAccountRecoveryLoading };
}
