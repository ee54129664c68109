import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardWelcomeBonus } from '@/domain/creditCard/sharedConstants';
import { SmallPrintLink } from '../SmallPrintLink';
import '../strings';

const SMALL = { variant: 'title-xs-regular', color: 'contentTertiary' } as const;
const BROWSER = {
  animated: true,
  modalEnabled: true,
  modalTransitionStyle: 'coverVertical',
  modalPresentationStyle: 'fullScreen',
  dismissButtonStyle: 'close',
} as const;

interface DisclaimerSectionProps {
  welcomeBonus?: CreditCardWelcomeBonus;
  testID: string;
}

/** What the small numbers on the page point to. */
export function DisclaimerSection({ welcomeBonus, testID }: DisclaimerSectionProps) {
  const rewardsTerms = (
    <SmallPrintLink
      url={config.CREDIT_CARD_FOOC_REWARDS_TERMS}
      browserStyle={BROWSER}
      testID={`${testID}-rewards-terms`}
    >
      {templateTs1('creditCardInterstitialDisclaimerRewardTermsLink')}
    </SmallPrintLink>
  );
  return (
    <Box margin="m">
      <Box role="list" marginBottom="m">
        <Row number={1}>
          {templateTs1('creditCardInterstitialDisclaimer1PartA')}
          {rewardsTerms}
          {templateTs1('creditCardInterstitialDisclaimer1PartB')}
        </Row>
        <Row number={2}>
          <SmallPrintLink
            url={config.CREDIT_CARD_OFFER_TERMS_COMBO}
            browserStyle={BROWSER}
            testID={`${testID}-rates-terms`}
          >
            {templateTs1('creditCardInterstitialDisclaimerRatesLink')}
          </SmallPrintLink>
        </Row>
        {welcomeBonus ? (
          <Row number={3}>
            {templateTs1('creditCardInterstitialDisclaimer3PartA', {
              minSpend: welcomeBonus.min_spend,
              numberOfDays: welcomeBonus.number_of_days,
            })}
            {rewardsTerms}
            {templateTs1('creditCardInterstitialDisclaimer3PartB')}
          </Row>
        ) : null}
      </Box>
      <Text {...SMALL}>{templateTs1('creditCardInterstitialDisclaimerBottomPart')}</Text>
    </Box>
  );
}

const Row = ({ number, children }: { number: number; children: ReactNode }) => (
  <Box role="listitem" flexDirection="row" gap="tiny">
    <Text {...SMALL} width={18} textAlign="center">{`${number}.`}</Text>
    <Text {...SMALL} flex={1}>
      {children}
    </Text>
  </Box>
);
