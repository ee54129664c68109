/*
 * Confirms a bank payment that was sent but hasn't settled, and runs the shared effect for
 * successful payments. The button leads back to the page before.
 */
import { type RouteProp, useNavigation } from '@react-navigation/native';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import { payLaterLogger } from '@/domain/payLater/useLogQueryOutcome';
import { useOnSuccessfulPaymentEffect } from '../payment/useOnSuccessfulPaymentEffect';
import type { PayLaterRoutes } from '../routes';
import './strings';

type Props = { route: RouteProp<PayLaterRoutes, 'PayLaterAchPaymentSubmitted'> };

/** Says that a payment from a bank account takes some days. */
export function PayLaterAchPaymentSubmittedScreen({ route }: Props) {
  const { goBack } = useNavigation();
  // The route may come without params. A missing or empty name selects the subtitle that does
  // without one, so no gap is left in the sentence.
  const accountName = route.params?.accountName;
  // Reaching this page already means success, so the effect is on from the first render. The toast
  // is off because the page itself brings the news.
  useOnSuccessfulPaymentEffect({
    show: true,
    showToast: false,
    // Only logs: unlike on the loan's page, no route param has to be reset.
    onComplete: () =>
      payLaterLogger.info(
        'Pay Later Core - Success - Successful payment in ACH Payment Submitted Screen',
      ),
  });
  return (
    <LowContentInterstitialTemplate
      backgroundColor="backgroundPrimary"
      iconName="GenericCheckCircle"
      product="Loans"
      title={templateTs1('linkBankAccountAchPaymentSubmittedHeader')}
      subtitle={
        accountName
          ? templateTs1('linkBankAccountAchPaymentSubmittedSubheader', { accountName })
          : templateTs1('linkBankAccountAchPaymentSubmittedSubheaderWithoutName')
      }
      primaryButtonLabel={templateTs1('done')}
      primaryAnalyticsKey="PayLaterAchPaymentSubmittedButton"
      onContinue={goBack}
      testID="pay-later-ach-payment-submitted"
    />
  );
}
