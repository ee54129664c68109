/*
 * Tells a shopper that the wallet is refused for now, with one button that reports FAILED_DECLINED
 * to the partner and leaves.
 */
import { SupportPage } from '@/components/onboarding/decisionPages/SupportPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLeavePartner } from '@/domain/onboarding/useLeavePartner';
import { useBackButtonText } from './useBackButtonText';
import '../../strings';

/** For shoppers whose earlier account is still being closed. */
export function SpendDownDeniedScreen() {
  // The text follows the partner who sent the customer, but the reported outcome is the same for
  // both partners.
  const buttonText = useBackButtonText();
  const leavePartner = useLeavePartner();
  return (
    <SupportPage
      title={templateTs1('walletSpendDownApplicationDeniedTitle')}
      subtitle={templateTs1('walletSpendDownApplicationDeniedSubtitle')}
      buttonText={buttonText}
      onPress={() => leavePartner('FAILED_DECLINED')}
      product="Wallet"
      analytics={['WalletSpendDownDeclinedButton']}
      testID="wallet-spend-down-denied-screen"
      buttonTestID="wallet-spend-down-denied-button"
    />
  );
}
