import { Box } from 'vantu-ui/atoms/Box';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardConstants } from '@/domain/creditCard/sharedConstants';
import { CreditCardOfferSchumer } from '../disclosures/CreditCardOfferSchumer';
import '../strings';
import { useBusy } from '../useBusy';
import { CreditCardOfferHeader, type OfferProps } from './CreditCardOfferHeader';
import { CreditCardOnboardingOfferTerms, OfferAuthorizations, offerButtonText } from './offerTerms';

interface OfferTemplateProps extends OfferProps {
  /** Without them there are no terms to agree to. */
  constants?: CreditCardConstants;
  onContinue: () => Promise<unknown>;
  /** Asks once more for what didn't come; absent while it may yet. */
  onRetry?: () => void;
}

/** An offer with all its terms, and the button that takes it. */
export function CreditCardOnboardingOfferTemplate(props: OfferTemplateProps) {
  const { constants, onContinue, onRetry, ...offerProps } = props;
  const { flow, offer, testID } = offerProps;
  const { isBusy, run } = useBusy('Accept');
  useLoader({ isLoading: isBusy, variant: 'transparent' });
  // What is agreed to has to be on the page: the terms, and the offer where there is one by now.
  const isComplete = constants !== undefined && (offer !== undefined || flow === 'DIRECT_APPLY');
  return (
    <ScrollLayout
      withoutGutter
      backgroundColor="backgroundSecondary"
      footer={
        <Box gap="m">
          <CreditCardOnboardingOfferTerms {...offerProps} />
          <CarefulButton
            color="productCreditCard"
            disabled={!isComplete}
            loading={isBusy}
            onPress={() => run(onContinue)}
            analytics={['CreditCardOfferButton']}
            testID={`${testID}-offer-button`}
          >
            {offerButtonText(flow)}
          </CarefulButton>
        </Box>
      }
      testID={`${testID}-offer-screen`}
    >
      {isComplete ? (
        <>
          <CreditCardOfferHeader {...offerProps} testID={`${testID}-offer-header`} />
          <Box paddingHorizontal="gutter" paddingVertical="xl">
            <CreditCardOfferSchumer
              offer={offer}
              constants={constants}
              testID={`${testID}-offer-schumer`}
            />
            <OfferAuthorizations flow={flow} testID={testID} />
          </Box>
        </>
      ) : onRetry ? (
        <Box padding="gutter">
          <Bulletin
            product="CreditCard"
            header={templateTs1('creditCardOnboardingOfferMissingTitle')}
            subheader={templateTs1('creditCardOnboardingOfferMissingText')}
            buttonText={templateTs1('creditCardOnboardingOfferMissingButton')}
            onPress={onRetry}
            testID={`${testID}-offer-missing`}
          />
        </Box>
      ) : null}
    </ScrollLayout>
  );
}
