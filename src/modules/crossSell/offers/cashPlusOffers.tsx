import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { ComponentProps, ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { BodyDisclaimer, DisclaimerBody } from 'vantu-ui/molecules/disclaimers';
import { ComparisonTable } from 'vantu-ui/organisms/ComparisonTable';
import { BankingDisclosure } from '@/components/onboarding/banking/BankingDisclosure';
import {
  selectMinMonthlyBalanceFormatted,
  selectMinMonthlyDDFormatted,
  selectPlusApy,
  useGetConstantsQuery,
} from '@/core/api/sharedConstants/sharedConstantsApi';
import { toCurrencyFormat } from '@/core/format/currency';
import { HOME_LANDING, landOn } from '@/core/navigation/landOn';
import { useOpener } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  CASH_PLUS_PER_MONTH_SPENT,
  CASH_PLUS_PERCENT,
  toAPY,
} from '@/domain/banking/pockets/pocketInterest';
import { toPercent } from '@/domain/transactions/transactionFormats';
import type { CrossSellRoutes } from '../routes';
import { type Benefit, OfferPage } from './OfferPage';
import { useFreeTurnOnLeaving } from './useFreeTurnOnLeaving';
import './strings';

type Name = 'VantuCashPlusInterstitialCrossSell' | 'VantuCashPlusInterstitialComparison';

interface Props {
  route: RouteProp<CrossSellRoutes, Name>;
}

/** Tells customers of the checking account what its paid tier brings. */
export const VantuCashPlusInterstitialCrossSellScreen = ({ route }: Props) => (
  <CashPlusOffer route={route} benefits={usePlusBenefits()} />
);

/** The same as a comparison with what they have. */
export function VantuCashPlusInterstitialComparison({ route }: Props) {
  const benefits = usePlusBenefits();
  const withTerms = benefits.filter(({ subtitle }) => subtitle);
  const asterisks = (benefit: Benefit) =>
    templateTs1('asterisk').repeat(withTerms.indexOf(benefit) + 1);
  return (
    <CashPlusOffer
      route={route}
      above={
        <Box marginHorizontal="m">
          <ComparisonTable
            rowLabels={[
              templateTs1('ddaBenefitNoFee'),
              ...benefits.map((benefit) => `${benefit.title}${asterisks(benefit)}`),
            ]}
            columns={[
              {
                label: templateTs1('cashPlusComparisonBasic'),
                cells: [true, ...benefits.map(() => false)],
              },
              {
                label: templateTs1('cashPlusComparisonPlus'),
                cells: [true, ...benefits.map(() => true)],
                variant: 'gradient',
              },
            ]}
            testID="vantu-cash-plus-comparison"
          />
        </Box>
      }
      notes={withTerms.map(({ title, subtitle = '' }, index) => (
        <AsteriskDisclaimer
          key={title}
          numberOfAsterisks={index + 1}
          disclaimerParts={[subtitle]}
        />
      ))}
    />
  );
}

type AsteriskDisclaimerProps = ComponentProps<typeof DisclaimerBody> & {
  numberOfAsterisks: number;
};

/** Small print for what bears as many asterisks. */
const AsteriskDisclaimer = ({ numberOfAsterisks, ...body }: AsteriskDisclaimerProps) => (
  <Text variant="title-xs-regular" color="contentTertiary" marginRight="xs">
    {templateTs1('asterisk').repeat(numberOfAsterisks)}
    <DisclaimerBody {...body} />
  </Text>
);

interface OfferProps extends Props {
  benefits?: Benefit[];
  above?: ReactNode;
  /** Small print of the offer's own. */
  notes?: ReactNode;
}

function CashPlusOffer({ route, notes, ...content }: OfferProps) {
  const navigation = useNavigation();
  useFreeTurnOnLeaving(
    { module: 'vantu-cash-plus-interstitial', screen: 'Balance' },
    route.params?.shouldFreeSequencer === true,
  );
  useGetConstantsQuery();
  const openDirectDeposit = useOpener()(['MoveMoney', { screen: 'DirectDeposit', params: {} }]);
  const deposits = useAppSelector(selectMinMonthlyDDFormatted);
  const balance = useAppSelector(selectMinMonthlyBalanceFormatted);
  return (
    <OfferPage
      {...content}
      picture={content.benefits && 'leafCard'}
      title={templateTs1('cashPlusOfferTitle')}
      subtitle={templateTs1('cashPlusOfferSubtitle')}
      smallPrint={
        <BodyDisclaimer>
          {notes}
          {deposits && balance ? (
            <BankingDisclosure
              text={templateTs1('cashPlusOfferDisclosure', { deposits, balance })}
            />
          ) : null}
        </BodyDisclaimer>
      }
      button={
        openDirectDeposit
          ? { label: templateTs1('cashPlusOfferButton'), onPress: openDirectDeposit }
          : { label: templateTs1('done'), onPress: () => landOn(navigation, HOME_LANDING) }
      }
      testID="vantu-cash-plus-interstitial"
    />
  );
}

function usePlusBenefits(): Benefit[] {
  const apy = useAppSelector(selectPlusApy);
  const savings: Benefit = {
    icon: 'GenericSavings',
    title: templateTs1('cashPlusBenefitSavings', { apy: toAPY(apy ?? 0) }),
  };
  return [
    {
      icon: 'GenericRewardsBadge',
      title: templateTs1('ddaCreditBuilderCashBackGrovane', {
        rewardProgramPercent: toPercent(CASH_PLUS_PERCENT),
      }),
      subtitle: templateTs1('ddaCreditBuilderCashBackGrovanePart2', {
        rewardBalanceCap: toCurrencyFormat(CASH_PLUS_PER_MONTH_SPENT, false),
      }),
    },
    ...(apy ? [savings] : []),
    { icon: 'GenericShieldLock', title: templateTs1('cashPlusBenefitOverdraft') },
  ];
}
