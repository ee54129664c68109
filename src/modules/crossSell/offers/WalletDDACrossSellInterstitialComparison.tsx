import { Box } from 'vantu-ui/atoms/Box';
import { ComparisonTable } from 'vantu-ui/organisms/ComparisonTable';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getComparedBanks, useGetBankComparisonQuery } from '@/domain/crossSell/bankComparison';
import type { BankComparison } from '@/domain/crossSell/endpoints';
import { useCrossSellEntryPoint } from '@/domain/crossSell/useCrossSellEntryPoint';
import { usualBenefits } from './GetDDAInterstitialDefault';
import { OfferPage } from './OfferPage';
import { TermsAndConditions } from './smallPrint';
import { useFreeTurnOnLeaving } from './useFreeTurnOnLeaving';
import { useHowItWorks } from './useHowItWorks';
import { useDefaultEntryPoint, useOffer } from './useOffer';
import './strings';

const TEST_ID = 'wallet-dda-cross-sell-comparison';
const TRIGGER = 'WALLET_TO_DDA_COMPARISON_INTERSTITIAL';
const OVER_WALLET = { exitTab: 'WalletTab' };

/** Offers customers of the wallet the checking account by how it stands beside other banks. */
export function WalletDDACrossSellInterstitialComparison() {
  useFreeTurnOnLeaving({
    module: 'wallet-dda-cross-sell-comparison-interstitial',
    screen: 'WalletLanding',
  });
  useDefaultEntryPoint(TRIGGER, OVER_WALLET);
  const { data, isLoading } = useGetBankComparisonQuery();
  const begin = useCrossSellEntryPoint();
  const { start, isStarting } = useOffer({
    isLoading,
    begin: () => begin({ trigger: TRIGGER, ...OVER_WALLET }),
  });
  const isCompared = data !== undefined && getComparedBanks(data).length > 1;
  return (
    <OfferPage
      picture={isCompared ? undefined : 'checkingAccount'}
      title={templateTs1(isCompared ? 'walletComparisonTitle' : 'ddaCrossSellTitle')}
      subtitle={templateTs1(isCompared ? 'walletComparisonSubtitle' : 'ddaCrossSellTamloSubtitle')}
      above={isCompared ? <Comparison {...data} /> : undefined}
      benefits={isCompared || isLoading ? [] : usualBenefits()}
      smallPrint={<TermsAndConditions />}
      button={{
        label: templateTs1('ddaCrossSellCTAText'),
        analytics: ['DDACrossSellInterstitialAddButton'],
        onPress: start,
        isBusy: isStarting,
      }}
      secondButton={useHowItWorks()}
      testID={TEST_ID}
    />
  );
}

const Comparison = (comparison: BankComparison) => (
  <Box marginHorizontal="m">
    <ComparisonTable
      rowLabels={comparison.features ?? []}
      columns={getComparedBanks(comparison).map(({ name, is_ours, values = [] }) => ({
        label: name,
        cells: values,
        variant: is_ours ? 'gradient' : 'default',
      }))}
      testID={`${TEST_ID}-table`}
    />
  </Box>
);
