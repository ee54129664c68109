import { useHeaderHeight } from '@react-navigation/elements';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { SectionTitleInterstitial } from 'vantu-ui/organisms/interstitial/SectionTitleInterstitial';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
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
    <ModularInterstitial
      product="CreditCard"
      backgroundColor="backgroundSecondary"
      headerHeight={useHeaderHeight()}
      Body={
        <SectionTitleInterstitial
          icon="CardCard"
          cellSize="xxl"
          iconSize="xxl"
          title={templateTs1(`creditCardOnboardingFOOC${kind}Title`)}
          subtitle={templateTs1(`creditCardOnboardingFOOC${kind}Text`)}
          testID="credit-card-no-firm-offer"
        />
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={onRetry ?? onApply}
            analytics={['CreditCardFOOCMissingButton']}
            testID="credit-card-no-firm-offer"
          >
            {templateTs1(`creditCardOnboardingFOOC${kind}Button`)}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID="credit-card-no-firm-offer-screen"
    />
  );
}
