import { Text } from 'vantu-ui/organisms/interstitial/Text';
import {
  selectMinMonthlyBalanceFormatted,
  selectMinMonthlyDDFormatted,
} from '@/core/api/sharedConstants/sharedConstantsApi';
import { toCurrencyFormat } from '@/core/format/currency';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  CASH_PLUS_PER_MONTH_SPENT,
  CASH_PLUS_PERCENT,
} from '@/domain/banking/pockets/pocketInterest';
import { toPercent } from '@/domain/transactions/transactionFormats';
import { OfferPage } from './OfferPage';
import { LinkedDisclaimer } from './smallPrint';
import { useHowItWorks } from './useHowItWorks';
import { useOffer } from './useOffer';
import './strings';

const TEST_ID = 'cb-dda-cross-sell-interstitial';

/** Offers the checking account to those who want to build credit, which it takes. */
export function CreditBuilderInterstitialScreen() {
  const { start, isStarting } = useOffer({ loader: 'translucent' });
  const howItWorks = useHowItWorks();
  const minMonthlyDD = useAppSelector(selectMinMonthlyDDFormatted);
  const minMonthlyBalance = useAppSelector(selectMinMonthlyBalanceFormatted);
  const rewardProgramPercent = toPercent(CASH_PLUS_PERCENT);
  const rewardBalanceCap = toCurrencyFormat(CASH_PLUS_PER_MONTH_SPENT, false);
  return (
    <OfferPage
      product="CreditBuilder"
      picture="creditBuilder"
      title={templateTs1('ddaCreditBuilderHeader')}
      subtitle={templateTs1('ddaCreditBuilderSubheader')}
      above={
        <Text variant="title-s-bold" textAlign="center" testID={`${TEST_ID}-benefits`}>
          {templateTs1('ddaCreditBuilderCellsTitle')}
        </Text>
      }
      benefits={[
        {
          icon: 'GenericRewardsBadge',
          title: templateTs1('ddaCreditBuilderCashBackGrovane', { rewardProgramPercent }),
          subtitle: templateTs1('ddaCreditBuilderCashBackGrovanePart2', { rewardBalanceCap }),
        },
        {
          icon: 'CashControlDirectDeposit',
          title: templateTs1('ddaCreditBuilderGetPaidEarly'),
        },
        {
          icon: 'CreditBuilderPopper',
          title: templateTs1('ddaCreditBuilderNoMonthlyFees'),
        },
      ]}
      smallPrint={
        <DisclaimerContent minMonthlyDD={minMonthlyDD} minMonthlyBalance={minMonthlyBalance} />
      }
      button={{
        label: templateTs1('ddaCrossSellCTAText'),
        analytics: ['DDACrossSellInterstitialAddButton'],
        onPress: start,
        isBusy: isStarting,
      }}
      secondButton={howItWorks}
      testID={TEST_ID}
    />
  );
}

type Figures = { minMonthlyDD?: string; minMonthlyBalance?: string };

/** What the cash back takes, once the figures are there. */
function DisclaimerContent(figures: Figures) {
  const areThere = figures.minMonthlyDD && figures.minMonthlyBalance;
  return (
    <LinkedDisclaimer
      parts={[
        ...(areThere ? [templateTs1('ddaCreditBuilderPlusDisclaimer', figures)] : []),
        templateTs1('ddaSeeTermsDisclaimer'),
        {
          text: templateTs1('ddaCashRewardsTerms'),
          url: config.VANTU_CASH_REWARDS_PROGRAM_TERMS,
        },
      ]}
    />
  );
}
