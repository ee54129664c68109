/*
 * Renders the small print under the two landing slides. The first slide's text comes from the back
 * end as bullets, with links given as spans inside them. The second slide's is put together here
 * from string table fragments and links out of the configuration. Both share `SmallPrint` for the
 * title and spacing, and their links open in the browser.
 */
import type { ReactNode } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import {
  BodyDisclaimer,
  DisclaimerText,
  DisclaimerTextWithLink,
} from 'vantu-ui/molecules/disclaimers';
import { SpannableText } from 'vantu-ui/molecules/SpannableText';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { RefereeDisclaimerBullet } from '@/domain/referAFriend/endpoints';
import './strings';

/**
 * `as const` keeps the literal types that the text props need when this is spread into them.
 */
const SMALL = { variant: 'title-xs-regular', color: 'contentSecondary' } as const;

/**
 * The title's line is rendered even when there is no title.
 */
const SmallPrint = ({ title, children }: { title?: string; children: ReactNode }) => (
  <BodyDisclaimer gap="s">
    <Text variant="title-xs-bold" color="contentSecondary" textAlign="center">
      {title}
    </Text>
    {children}
  </BodyDisclaimer>
);

/**
 * Both may be missing, and without bullets only the title's line remains. A bullet's text is also
 * its React key, so the texts within one list have to differ. A span without a `url` is underlined
 * but can't be pressed.
 */
interface SlideOneDisclaimerProps {
  disclaimerTitle?: string;
  disclaimerBullets?: RefereeDisclaimerBullet[];
}

/** How the offer works, in the words of the back end. */
export const BankingReferAFriendSlideOneDisclaimer = (props: SlideOneDisclaimerProps) => (
  <SmallPrint title={props.disclaimerTitle}>
    {props.disclaimerBullets?.map(({ text, spans = [] }) => (
      <SpannableText
        key={text}
        {...SMALL}
        textAlign="center"
        text={text}
        spans={spans.map((span) => ({
          text: span.text,
          isUnderlined: true,
          onPress: span.url ? () => openUrlInBrowser(span.url) : undefined,
        }))}
        testID="refer-a-friend-offer-terms"
      />
    ))}
  </SmallPrint>
);

/** What the account's features depend on. */
const CONDITIONS = { minDDReceivedDollars: '500', minBalanceDollars: '5,000' };

/** The words before, the link, and the words after it. */
const getDirectDepositLink = () => ({
  text: templateTs1('bankingReferAFriendDisclaimerDirectDeposits'),
  url: config.DIRECT_DEPOSIT_HELP_URL,
});

/** What stands behind each thing that the account is praised for. */
export const BankingReferAFriendSlideTwoDisclaimer = () => (
  <SmallPrint title={templateTs1('bankingReferAFriendDisclaimerLoansTitle')}>
    <Paragraph
      parts={[
        templateTs1('bankingReferAFriendDisclaimer1A'),
        {
          text: templateTs1('bankingReferAFriendDisclaimerTamloRewardsTerms'),
          url: config.VANTU_DEBIT_REWARDS_TERMS,
        },
        templateTs1('bankingReferAFriendDisclaimer1B'),
        getDirectDepositLink(),
        templateTs1('bankingReferAFriendDisclaimer1C', CONDITIONS),
      ]}
    />
    <Paragraph
      parts={[templateTs1('bankingReferAFriendDisclaimer2', { fundsAvailableInAdvanceDays: '2' })]}
    />
    <Paragraph
      parts={[
        templateTs1('bankingReferAFriendDisclaimer3A'),
        getDirectDepositLink(),
        templateTs1('bankingReferAFriendDisclaimer3B', CONDITIONS),
      ]}
    />
    <Paragraph parts={[templateTs1('bankingReferAFriendDisclaimer4')]} />
  </SmallPrint>
);

/**
 * Joins plain strings and links into one running paragraph, in the order given. The strings bring
 * their own spaces. The third paragraph, for example, is `Fee-Free Overdraft requires `, the link
 * `direct deposits`, then ` of $500 or more a month, or a balance of $5,000.` and the rest, with
 * both amounts from `CONDITIONS`.
 */
const Paragraph = ({ parts }: { parts: (string | { text: string; url: string })[] }) => (
  <DisclaimerText color="contentSecondary">
    <DisclaimerTextWithLink
      disclaimerParts={parts}
      textColor="contentSecondary"
      linkColor="contentSecondary"
      onPress={openUrlInBrowser}
    />
  </DisclaimerText>
);
