import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface NoFirmOfferProps {
  /** For an offer that couldn't be read. Without it there is none. */
  onRetry?: () => unknown;
  /** The card can be applied for all the same. */
  onApply: () => void;
}

/** For whoever follows an offer that has ended, or can't be reached. */
export function NoFirmOffer({ onRetry, onApply }: NoFirmOfferProps) {
  const kind = onRetry ? 'NotRead' : 'Ended';
  return (
    <LowContentInterstitialTemplate
      iconName="CardCard"
      product="CreditCard"
      title={templateTs1(`creditCardOnboardingFOOC${kind}Title`)}
      subtitle={templateTs1(`creditCardOnboardingFOOC${kind}Text`)}
      primaryButtonLabel={templateTs1(`creditCardOnboardingFOOC${kind}Button`)}
      primaryAnalyticsKey="CreditCardFOOCMissingButton"
      onContinue={onRetry ?? onApply}
      testID="credit-card-no-firm-offer"
    />
  );
}
