/*
 * Asks a customer who applied for a credit score to confirm joining the account they already have.
 * Texts and colours are set here, while useStartMerge supplies what happens on continuing and
 * whether that is still loading.
 */
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { productTemplateColors } from '@/components/codeEntry/productTemplateColors';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useStartMerge } from './useStartMerge';
import '../strings';

export function ConfirmEmailAccountRecoveryMergeCreditScoreScreen() {
  // Holds back product and productColor, so that just the remaining entries reach the template as
  // props.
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
