/*
 * Shows the granted card with its limit, its annual fee and a text on what it earns, above a
 * button that leads on. The offer may be missing: then the card art, the title and the button
 * remain, while figures, explainer and terms are left out. When it is there, it decides the
 * picture, the explainer's numbers and which agreement the link opens. A press runs the wrapped
 * `onContinue` through `runOneAtATime`, and `isLoading` shows both on the button and in the
 * loader.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { RibbonOffer } from 'vantu-ui/molecules/RibbonOffer';
import { useEndsWaiting } from 'vantu-ui/overlay/useEndsWaiting';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { toCurrencyFormat } from '@/core/format/currency';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import type { CreditCardOffer } from '@/domain/creditCard/application/endpoints';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import '@/domain/creditCard/sharedConstants';
import { CashRewardsCoinCreditCard, PLCCCoinCreditCard } from '../offer/cardArt/cardArt';
import '../offer/strings';
import { useOrTell } from '../stack/useTellFailure';
import { getExplainerText } from './explainerText';
import './strings';

/** Nobody is kept on the page for longer until the card is there: it's granted all the same. */
export const LONGEST_WAIT_MS = 10 * ONE_SEC_IN_MS;

interface Props {
  /**
   * Without an offer the page shows the PLCC art, as it does for card types other than
   * `CASH_REWARDS`.
   */
  offer: CreditCardOffer | undefined;
  buttonText: string;
  isLoading: boolean;
  onContinue: () => Promise<unknown>;
  testID: string;
}

/** The customer has the card: how much it lends, what it costs and what it earns. */
export function CreditCardOnboardingAcceptedTemplate(props: Props) {
  const { offer, buttonText, isLoading, onContinue, testID } = props;
  // Undefined until the constants are there. The page doesn't wait for them, so `getExplainerText`
  // has to cope with missing percentages.
  const constants = useGetConstantsQuery().data?.credit_card;
  // Counts as false until the account says otherwise, so the explainer can change while the page
  // is open.
  const { isGrovanePlus = false } = useCreditCardAccount();
  // The button has to call `leave` and not `onContinue` itself, or a failure would go past
  // `useOrTell`.
  const leave = useOrTell(onContinue);
  const runOneAtATime = useOneAtATime();
  useLoader({ isLoading, variant: 'transparent' });
  useEndsWaiting();
  return (
    <ScrollLayout
      withoutGutter
      backgroundColor="backgroundSecondary"
      footer={
        <Box gap="m">
          {offer ? <CreditCardOnboardingAcceptedTerms offer={offer} testID={testID} /> : null}
          <Button
            color="productCreditCard"
            loading={isLoading}
            analytics={['CreditCardAcceptedButton']}
            onPress={() => runOneAtATime(leave)}
            testID={`${testID}-accepted-button`}
          >
            {buttonText}
          </Button>
        </Box>
      }
      testID={`${testID}-accepted-screen`}
    >
      <Box alignItems="center">
        {offer?.card_type === 'CASH_REWARDS' ? (
          <CashRewardsCoinCreditCard />
        ) : (
          <PLCCCoinCreditCard />
        )}
      </Box>
      <Box paddingHorizontal="gutter" gap="m">
        <Text accessibilityRole="header" variant="title-xl-bold-corvel" textAlign="center">
          {templateTs1('creditCardOnboardingAcceptedTitle')}
        </Text>
        {offer ? (
          <>
            <OfferFigures offer={offer} testID={testID} />
            <Text
              variant="title-s-medium"
              color="contentSecondary"
              textAlign="center"
              testID={`${testID}-explainer-text`}
            >
              {getExplainerText({
                cardType: offer.card_type,
                isGrovanePlus,
                cashBackGrovane: constants?.cash_back_percentage_grovane,
                cashBackGrovanePlus: constants?.cash_back_percentage_grovane_plus,
                temporaryCreditLimit: lowerLimitOf(offer),
              })}
            </Text>
          </>
        ) : null}
      </Box>
    </ScrollLayout>
  );
}

/**
 * Gives the temporary limit only where it is lower than the approved one: 200 beside 500 gives
 * 200, while 500 beside 500, or no temporary limit, gives undefined, and the explainer then gets
 * no limit to mention.
 */
const lowerLimitOf = ({ credit_limit, temporary_credit_limit }: CreditCardOffer) =>
  temporary_credit_limit && temporary_credit_limit < credit_limit
    ? temporary_credit_limit
    : undefined;

/**
 * For the parts that can't do without an offer. It is required here, so the page checks for one
 * before it renders them.
 */
interface OfferOf {
  offer: CreditCardOffer;
  testID: string;
}

/** The limit is the approved one; what may be spent until it holds stands in the text below. */
const OfferFigures = ({ offer, testID }: OfferOf) => (
  <RibbonOffer
    variant="headerOnBottom"
    headerVariant="large"
    RibbonInfoData={[
      {
        subHeader: templateTs1(
          offer.temporary_credit_limit
            ? 'creditCardOnboardingOfferTemporaryCreditLimitTitle'
            : 'creditCardOnboardingOfferCreditLimitTitle',
        ),
        subHeaderColor: 'productCreditCardPrimary',
        header: toCurrencyFormat(offer.credit_limit, false),
        testID: `${testID}-credit-limit-ribbon`,
      },
      {
        subHeader: templateTs1('creditCardOnboardingOfferAnnualFeeTitle'),
        subHeaderColor: 'productCreditCardPrimary',
        header: toCurrencyFormat(offer.annual_fee, false),
        testID: `${testID}-annual-fee-ribbon`,
      },
    ]}
  />
);

/** The card's agreement, and why its price depends on the customer. */
function CreditCardOnboardingAcceptedTerms({ offer, testID }: OfferOf) {
  // Taken out as constants, so that the check on the address below still holds for TypeScript
  // inside `onPress`, which runs later. The pricing link needs both a tier other than `TIER_1` and
  // an address; a `TIER_1` offer goes without the link even if it has an address.
  const { card_tier, risk_based_pricing_url } = offer;
  return (
    <Text
      variant="title-xs-regular"
      color="contentTertiary"
      textAlign="center"
      testID={`${testID}-accepted-disclaimer`}
    >
      <InlineLink
        accessibilityRole="link"
        color="contentTertiary"
        onPress={() => openUrlInBrowser(agreementOf(offer))}
        testID={`${testID}-accepted-terms-and-conditions`}
      >
        {templateTs1('creditCardOnboardingAcceptedOfferTermsAndConditions')}
      </InlineLink>
      {card_tier !== 'TIER_1' && risk_based_pricing_url ? (
        <>
          {templateTs1('comma')}
          {templateTs1('space')}
          <InlineLink
            accessibilityRole="link"
            color="contentTertiary"
            onPress={() => openUrlInBrowser(risk_based_pricing_url)}
            testID={`${testID}-accepted-risk-based-pricing`}
          >
            {templateTs1('creditCardOnboardingAcceptedOfferRiskBasedPricing')}
          </InlineLink>
        </>
      ) : null}
    </Text>
  );
}

/**
 * Called when the link is pressed, not at render.
 */
const agreementOf = ({ card_type, card_tier }: CreditCardOffer) => {
  // Comes first because the tier plays no part for this card type.
  if (card_type === 'GROVANE_SPEND') return config.CREDIT_CARD_ACCEPTED_TERMS_GROVANE_SPEND;
  // Tiers other than `TIER_1` share the second document: `CASH_REWARDS` with `TIER_1` opens the
  // first, with `TIER_2` the second.
  return card_tier === 'TIER_1'
    ? config.CREDIT_CARD_ACCEPTED_TERMS_PRE_QUAL_TIER_1
    : config.CREDIT_CARD_ACCEPTED_TERMS_PRE_QUAL_TIER_2;
};
