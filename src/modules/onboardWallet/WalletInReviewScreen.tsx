/*
 * Tells the applicant that their wallet application is being looked over and offers a single
 * button to leave. Where they came from decides the rest: an entry point of 'ecom' gets the
 * partner's button text and leaves through leavePartner, while others get "done" and
 * exitOnboarding.
 */
import { SupportPage } from '@/components/onboarding/decisionPages/SupportPage';
import { selectTamloEntryPoint } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { useLeavePartner } from '@/domain/onboarding/useLeavePartner';
import { selectTamloEcomCREWLINECrossSellMode } from '@/domain/wallet/tamloSlice';
import { useBackButtonText } from './checkout/endings/useBackButtonText';
import '@/components/onboarding/decisionPages/walletStrings';

/** The end for whose application somebody looks over, which no checkout can wait for. */
export function WalletInReviewScreen() {
  const isFromPartner = useAppSelector(selectTamloEntryPoint) === 'ecom';
  // This changes the subtitle only within the partner case. Someone who entered by 'ecom' in this
  // mode reads the plain walletInReviewText, yet still gets the partner's button and reports
  // FAILED_DECLINED.
  const isCrewline = useAppSelector(selectTamloEcomCREWLINECrossSellMode) === true;
  const backToPartner = useBackButtonText();
  const leavePartner = useLeavePartner();
  const { exitOnboarding } = useExitOnboarding();
  return (
    <SupportPage
      title={templateTs1('walletInReviewTitle')}
      subtitle={templateTs1(
        isFromPartner && !isCrewline ? 'walletInReviewTextInCheckout' : 'walletInReviewText',
      )}
      buttonText={isFromPartner ? backToPartner : templateTs1('done')}
      // There is nothing to try again, and no wallet to pay with today.
      onPress={() => (isFromPartner ? leavePartner('FAILED_DECLINED') : exitOnboarding())}
      product="Wallet"
      analytics={['WalletInReviewButton']}
      testID="wallet-in-review-screen"
      buttonTestID="wallet-in-review-button"
    />
  );
}
