/*
 * Lays out a firm offer: card art, headline, figures, terms and disclosures in a scrolling body,
 * with the accept and decline buttons in the footer. It decides nothing itself; each button passes
 * a callback from the props to run. The buttons share one busy state, so while one action is under
 * way accept shows as loading and the others are disabled. The card type chooses the art and the
 * subtitle, and the offer itself goes on to the parts below.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { SharedConstants } from '@/core/api/sharedConstants/SharedConstants';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardQuickScreenDetails } from '@/domain/creditCard/application/endpoints';
import '@/domain/creditCard/sharedConstants';
import { CashRewardsCoinCreditCard, PLCCCoinCreditCard } from '../cardArt/cardArt';
import { OfferFigures } from '../OfferFigures';
import { useBusy } from '../useBusy';
import { CreditCardOnboardingFOOCDisclosures } from './CreditCardOnboardingFOOCDisclosures';
import { CreditCardOnboardingFOOCTerms } from './CreditCardOnboardingFOOCTerms';
import './strings';

interface FOOCTemplateProps {
  /**
   * Can't be null here, so the caller has to wait for the details before it renders this.
   */
  quickScreenDetails: NonNullable<CreditCardQuickScreenDetails>;
  /**
   * May still be absent: the disclosures then get undefined and leave out the welcome bonus, while
   * the rest of the offer shows as usual.
   */
  constants?: SharedConstants;
  /**
   * Handed to run uncalled, like the other two callbacks. Calling it directly from a button would
   * bypass the shared busy state.
   */
  onSubmit: () => unknown;
  onNoThanks: () => unknown;
  /** For a reader to whom the offer wasn't addressed; none where it can't be anybody else. */
  onNotUser?: () => unknown;
  /**
   * Prefix for the ids of the parts, such as "-screen" and "-accept-button"; the headline gets it
   * as it is.
   */
  testID: string;
}

/** An offer that the card's bank has made already: the customer takes it or not. */
export function CreditCardOnboardingFOOCTemapate(props: FOOCTemplateProps) {
  const { quickScreenDetails, constants, onSubmit, onNoThanks, onNotUser, testID } = props;
  // The first name is used only in the "not you" button, so it isn't shown when onNotUser is
  // absent.
  const { offer_details: offer, first_name: firstName } = quickScreenDetails;
  // Picks between the two card pictures and completes the subtitle's name, which ends in
  // GrovaneSpend when true and in CashRewards otherwise. Both full names have to exist among the
  // strings.
  const isSpend = offer.card_type === 'GROVANE_SPEND';
  // One call for the whole screen. A separate useBusy per button would let the customer decline
  // while an acceptance is still running.
  const { isBusy, run } = useBusy('Start');
  return (
    <ScrollLayout
      withoutGutter
      backgroundColor="backgroundSecondary"
      footer={
        <Box gap="xs">
          <CarefulButton
            color="productCreditCard"
            loading={isBusy}
            onPress={() => run(onSubmit)}
            analytics={['CreditCardFOOCAcceptButton']}
            testID={`${testID}-accept-button`}
          >
            {templateTs1('creditCardOnboardingFOOCAccept')}
          </CarefulButton>
          <Button
            variant="tertiary"
            color="productCreditCard"
            disabled={isBusy}
            onPress={() => run(onNoThanks)}
            analytics={['CreditCardFOOCNoThanksButton']}
            testID={`${testID}-no-thanks-button`}
          >
            {templateTs1('creditCardOnboardingFOOCNoThanks')}
          </Button>
        </Box>
      }
      testID={`${testID}-screen`}
    >
      <Box alignItems="center" marginTop="m">
        {isSpend ? <PLCCCoinCreditCard isFOOC /> : <CashRewardsCoinCreditCard isFOOC />}
      </Box>
      <Headline
        size="medium"
        title={templateTs1('creditCardOnboardingFOOCHeadline')}
        subtitle={templateTs1(
          `creditCardOnboardingOfferSubtitle${isSpend ? 'GrovaneSpend' : 'CashRewards'}`,
        )}
        testID={testID}
      />
      <Box marginBottom="m">
        <OfferFigures offer={offer} />
      </Box>
      {onNotUser ? (
        <Box marginBottom="s">
          <Button
            variant="tertiary"
            size="small"
            color="productCreditCard"
            disabled={isBusy}
            onPress={() => run(onNotUser)}
            analytics={['CreditCardFOOCNotUserButton']}
            testID={`${testID}-not-user-button`}
          >
            {templateTs1('creditCardOnboardingFOOCNotUser', { firstName })}
          </Button>
        </Box>
      ) : null}
      <CreditCardOnboardingFOOCTerms offer={offer} testID={testID} />
      <CreditCardOnboardingFOOCDisclosures
        offer={offer}
        constants={constants?.credit_card}
        testID={testID}
      />
    </ScrollLayout>
  );
}
