/*
 * Renders the small print under a firm offer: the selection criteria, two bordered opt-out
 * notices, a numbered list of terms, and closing text. TermsList numbers and draws what termsOf
 * selects, and termsOf in turn asks welcomeBonusOf whether there is a bonus to mention. The
 * constants may be absent; then the bonus term drops out and the rest stays.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text, type TextProps } from 'vantu-ui/atoms/Text';
import { BulletDisclaimer } from 'vantu-ui/molecules/disclaimers';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardOffer } from '@/domain/creditCard/application/endpoints';
import type { CreditCardConstants } from '@/domain/creditCard/sharedConstants';
import { cardTermsAddress } from '../cardTermsAddress';
import { SmallPrintLink } from '../SmallPrintLink';
import '../strings';
import './strings';

/**
 * testID is a prefix: the notice and each term add their own ending to it.
 */
interface FOOCDisclosuresProps {
  offer: CreditCardOffer;
  constants?: CreditCardConstants;
  testID: string;
}

/** What the law asks of whoever makes an offer that nobody asked for. */
export const CreditCardOnboardingFOOCDisclosures = (props: FOOCDisclosuresProps) => (
  <Box margin="m" gap="m">
    <Notice>{templateTs1('creditCardOnboardingFOOCCriteria')}</Notice>
    <Box borderWidth={1} borderColor="borderSecondary">
      <Notice variant="body-l-bold" margin="s" testID={`${props.testID}-fooc-disclosures-opt-out`}>
        {templateTs1('creditCardOnboardingFOOCOptOutPre')}
        <Underlined>{templateTs1('creditCardOnboardingFOOCOptOutPhone')}</Underlined>
        {templateTs1('creditCardOnboardingFOOCOptOutMid')}
        <Underlined>{templateTs1('creditCardOnboardingFOOCOptOutLink')}</Underlined>
        {templateTs1('creditCardOnboardingFOOCOptOutPost')}
      </Notice>
    </Box>
    <Box borderWidth={1} borderColor="borderSecondary">
      <Notice variant="title-m-bold" margin="s">
        {templateTs1('creditCardOnboardingFOOCOptOut2')}
      </Notice>
    </Box>
    <Box>
      <TermsList {...props} />
      <Notice variant="title-xs-bold">{templateTs1('CreditCardOnboardingFOOCDisclosures2')}</Notice>
    </Box>
    <Notice>{templateTs1('CreditCardOnboardingFOOCDisclosures3')}</Notice>
  </Box>
);

/**
 * The caller's props are spread last, so a variant or color given there wins over the defaults;
 * put first, the bold notices would lose their variant.
 */
const Notice = (props: TextProps) => (
  <Text variant="title-xs-regular" color="contentTertiary" {...props} />
);

/**
 * Sits inside another Notice, so it runs on within the sentence, and the surrounding strings have
 * to supply the spaces around it.
 */
const Underlined = ({ children }: { children: string }) => (
  <Notice variant="title-s-bold" textDecorationLine="underline">
    {children}
  </Notice>
);

/** The terms that go with the card, and with its welcome bonus where it has one. */
function TermsList(props: FOOCDisclosuresProps) {
  // Used only in test ids; a card type other than CASH_REWARDS counts as grovane-spend.
  const kind = props.offer.card_type === 'CASH_REWARDS' ? 'cash-rewards' : 'grovane-spend';
  return (
    <BulletDisclaimer
      marginHorizontal="none"
      marginVertical="none"
      bulletItems={termsOf(props).map(({ pre, link, url, post }, index) => {
        // Numbers come from the position in the filtered list and count from 1. With the prefix
        // "a", the second term of a cash-rewards offer gets
        // "a-fooc-disclosures-cash-rewards-list-2".
        const testID = `${props.testID}-fooc-disclosures-${kind}-list-${index + 1}`;
        return {
          bullet: `${index + 1}.`,
          disclaimer: (
            <Notice testID={testID}>
              {pre}
              <SmallPrintLink url={url} testID={testID}>
                {link}
              </SmallPrintLink>
              {post}
            </Notice>
          ),
        };
      })}
    />
  );
}

/**
 * Selects one to three terms in display order. A cash-rewards offer with a bonus has rewards
 * terms, card terms and bonus as 1, 2 and 3; a GROVANE_SPEND offer without one has the card terms
 * alone, as number 1.
 */
function termsOf({ offer, constants }: FOOCDisclosuresProps) {
  // One address serves two terms: the cash-rewards one and the bonus one.
  const rewardsTerms = config.CREDIT_CARD_FOOC_REWARDS_TERMS;
  const bonus = welcomeBonusOf(offer, constants);
  // A term that doesn't apply is an empty array, which flat() removes while it leaves the objects
  // alone. The numbering therefore has no gaps.
  return [
    offer.card_type === 'CASH_REWARDS'
      ? {
          pre: templateTs1('CreditCardOnboardingFOOCDisclosuresCashRewardsList1Pre'),
          link: templateTs1('CreditCardOnboardingFOOCDisclosuresCashRewardsList1Link'),
          url: rewardsTerms,
          post: templateTs1('CreditCardOnboardingFOOCDisclosuresCashRewardsList1Post'),
        }
      : [],
    {
      pre: undefined,
      link: templateTs1('CreditCardOnboardingFOOCDisclosuresList2Link'),
      url: cardTermsAddress(offer),
      post: templateTs1('period'),
    },
    bonus
      ? {
          pre: templateTs1('CreditCardOnboardingFOOCDisclosuresList3Pre', bonus),
          link: templateTs1('CreditCardOnboardingFOOCDisclosuresList3Link'),
          url: rewardsTerms,
          post: templateTs1('CreditCardOnboardingFOOCDisclosuresList3Post'),
        }
      : [],
  ].flat();
}

/** What the card on offer pays back, and in how many days it has to be earned. */
export function welcomeBonusOf({ card_type }: CreditCardOffer, constants?: CreditCardConstants) {
  const cashRewards = constants?.cash_rewards?.welcome_bonus;
  // The amount comes from the offered card's own constants, but the number of days below is read
  // from the cash_rewards entry for either card.
  const own = card_type === 'CASH_REWARDS' ? cashRewards : constants?.grovane_spend?.welcome_bonus;
  // Both sources are needed, so a GROVANE_SPEND offer has no bonus text either when the
  // cash_rewards entry is absent. A cash_back of 0 also means no bonus.
  if (!cashRewards || !own?.cash_back) return undefined;
  // The field names are what the bonus string is filled with, so they have to match its
  // placeholders. A cash_back of 100 with 90 days gives 100 formatted without cents and the text
  // "90".
  return {
    amount: safeToCurrencyFormat({ value: own.cash_back, includeCents: false }),
    numberOfDays: String(cashRewards.number_of_days),
  };
}
