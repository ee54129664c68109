/*
 * Renders the legal small print under the landing page, with links that open in the browser.
 * Customers who invest get a fixed sentence about delayed prices; others get the time of the reply
 * that also fills the carousel. That time comes from the query hook shared with the hero, so the
 * two can't drift apart, and it is corrected for a wrong phone clock before it is formatted.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { currentDate } from '@/core/dates/dateArithmetic';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getLocalizedDateTimeAndZone } from '@/domain/rewards/offerTexts';
import { FooterLink } from '../FooterLink';
import { useShownEquities } from './FTUXHero';
import './strings';

/**
 * Spread first in each paragraph, so a prop written after it wins, as the bold variant of the
 * first one does.
 */
const SMALL_PRINT = {
  variant: 'title-xs-regular',
  color: 'contentTertiary',
  textAlign: 'center',
} as const;

/** Who stands behind the shares, and how old the prices are. */
export const Disclaimer = ({ isInvestUser }: { isInvestUser: boolean }) => (
  <Box gap="s" marginHorizontal="gutter" marginBottom="xl">
    <Text {...SMALL_PRINT} variant="title-xs-bold">
      {templateTs1('investLandingPortfolioDisclaimer1')}
    </Text>
    <Text {...SMALL_PRINT}>
      {templateTs1('investLandingPortfolioDisclaimer2')}
      {templateTs1('space')}
      <FooterLink
        text={templateTs1('investLandingPortfolioDisclaimer2Link')}
        weight="bold"
        onPress={() => openUrlInBrowser('https://www.finra.org')}
        analytics={['InvestFinraDisclaimerLink']}
      />
      {templateTs1('investLandingPortfolioDisclaimer3')}
    </Text>
    <Text {...SMALL_PRINT}>
      <FooterLink
        text={templateTs1('investLandingPortfolioDisclaimer4Link')}
        onPress={() => openUrlInBrowser(config.INVEST_MARKET_DATA_URL)}
        analytics={['InvestXigniteDisclaimerLink']}
      />
      {isInvestUser ? templateTs1('investLandingPortfolioDisclaimer4') : <PriceTime />}
    </Text>
    <Text {...SMALL_PRINT}>
      <FooterLink
        text={templateTs1('investLandingDisclosuresLink')}
        onPress={() => openUrlInBrowser(config.VANTU_DRIVEWEALTH_RISK_DISCLOSURES)}
        analytics={['InvestLandingDisclosuresLink']}
      />
    </Text>
  </Box>
);

/** When the shares above were as they are shown. */
function PriceTime() {
  // Same query and same argument as the hero, so RTK Query serves both from one cache entry.
  const { fulfilledTimeStamp } = useShownEquities();
  // Until a first reply has arrived there is no time to tell, and the line ends after its link.
  if (!fulfilledTimeStamp) return null;
  // Only the age of the reply is taken from the phone's clock. If that clock runs 30 minutes fast,
  // noted 14:25 and now says 14:30, the age is 5 minutes; with a current date of 14:00 the result
  // is 13:55.
  const date = getLocalizedDateTimeAndZone(toTrueDate(fulfilledTimeStamp).toISOString());
  return (
    <Text color={SMALL_PRINT.color}>
      {templateTs1('investLandingPortfolioDisclaimer4Timestamp', { date })}
    </Text>
  );
}

/** When that was which the phone's clock has noted: it may be set wrong. */
const toTrueDate = (noted: number) => new Date(currentDate().getTime() - (Date.now() - noted));
