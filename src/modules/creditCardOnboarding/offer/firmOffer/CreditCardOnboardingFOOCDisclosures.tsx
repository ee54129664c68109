/*
 * Shows the notices that accompany a credit card offer: who it is for, two bordered opt-out boxes,
 * a numbered list of terms and two closing texts. The props pass unchanged from the outer
 * component to TermsList, which picks its items by card type and by whether welcomeBonusOf finds a
 * bonus. That function uses no hooks, so it can also be called outside rendering.
 */
import type { ReactNode } from 'react';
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
import './strings';

interface FOOCDisclosuresProps {
  offer: CreditCardOffer;
  /**
   * While this is undefined, welcomeBonusOf finds nothing and the list simply lacks its bonus
   * item.
   */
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
 * The defaults come before the spread, so a caller's own variant or color wins over them.
 */
const Notice = (props: TextProps) => (
  <Text variant="title-xs-regular" color="contentTertiary" {...props} />
);

/**
 * Nested inside the opt-out Notice, so it names its own variant, which differs from the bold body
 * text around it.
 */
const Underlined = ({ children }: { children: string }) => (
  <Notice variant="title-s-bold" textDecorationLine="underline">
    {children}
  </Notice>
);

/** The terms that go with the card, and with its welcome bonus where it has one. */
function TermsList({ offer, constants, testID }: FOOCDisclosuresProps) {
  const isCashRewards = offer.card_type === 'CASH_REWARDS';
  // Serves the test ids only; the texts and links are chosen by isCashRewards, the offer and the
  // bonus.
  const kind = isCashRewards ? 'cash-rewards' : 'grovane-spend';
  const bonus = welcomeBonusOf(offer, constants);
  // With the testID "x", the first item of a cash rewards offer becomes
  // "x-fooc-disclosures-cash-rewards-list-1".
  const itemID = (number: number) => `${testID}-fooc-disclosures-${kind}-list-${number}`;
  // Each item is a function of its id, because its number is known only once the list is complete.
  const items: ((id: string) => ReactNode)[] = [];
  if (isCashRewards) {
    items.push((id) => (
      <>
        {templateTs1('CreditCardOnboardingFOOCDisclosuresCashRewardsList1Pre')}
        <SmallPrintLink url={config.CREDIT_CARD_FOOC_REWARDS_TERMS} testID={id}>
          {templateTs1('CreditCardOnboardingFOOCDisclosuresCashRewardsList1Link')}
        </SmallPrintLink>
        {templateTs1('CreditCardOnboardingFOOCDisclosuresCashRewardsList1Post')}
      </>
    ));
  }
  // Present for both kinds of card: number 2 after the rewards item, number 1 without it. The 2 in
  // the string keys is fixed and does not follow the number shown.
  items.push((id) => (
    <>
      <SmallPrintLink url={cardTermsAddress(offer)} testID={id}>
        {templateTs1('CreditCardOnboardingFOOCDisclosuresList2Link')}
      </SmallPrintLink>
      {templateTs1('period')}
    </>
  ));
  // Becomes number 3 for cash rewards and number 2 otherwise.
  if (bonus) {
    items.push((id) => (
      <>
        {templateTs1('CreditCardOnboardingFOOCDisclosuresList3Pre', bonus)}
        <SmallPrintLink url={config.CREDIT_CARD_FOOC_REWARDS_TERMS} testID={id}>
          {templateTs1('CreditCardOnboardingFOOCDisclosuresList3Link')}
        </SmallPrintLink>
        {templateTs1('CreditCardOnboardingFOOCDisclosuresList3Post')}
      </>
    ));
  }
  // Numbers start at 1 although the index starts at 0. The Notice and the link inside it receive
  // the same test id.
  return (
    <BulletDisclaimer
      marginHorizontal="none"
      marginVertical="none"
      bulletItems={items.map((item, index) => ({
        bullet: `${index + 1}.`,
        disclaimer: <Notice testID={itemID(index + 1)}>{item(itemID(index + 1))}</Notice>,
      }))}
    />
  );
}

/** What the card on offer pays back, and in how many days it has to be earned. */
export function welcomeBonusOf({ card_type }: CreditCardOffer, constants?: CreditCardConstants) {
  // Needed for either card type, since the number of days is read from this entry even when the
  // amount comes from the other one.
  const cashRewards = constants?.cash_rewards?.welcome_bonus;
  const own = card_type === 'CASH_REWARDS' ? cashRewards : constants?.grovane_spend?.welcome_bonus;
  // A cash_back of 0 counts as no bonus, just like a missing one.
  if (!cashRewards || !own?.cash_back) return undefined;
  return {
    amount: safeToCurrencyFormat({ value: own.cash_back, includeCents: false }),
    numberOfDays: String(cashRewards.number_of_days),
  };
}
