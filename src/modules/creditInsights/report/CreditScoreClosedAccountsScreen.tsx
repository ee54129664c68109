import type { RouteProp } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { positionKey } from 'vantu-ui/utils/positionKey';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import type { CreditInsightsRoutes } from '../routes';
import { TradelineFooter } from './TradelineFooter';
import { CreditLineDetail } from './tradelineCells';

type Props = { route: RouteProp<CreditInsightsRoutes, 'CreditScoreClosedAccounts'> };

const LOADED = {
  status: 'loaded',
  properties: { Screen: 'TradelinePaymentHistoryClosedAccounts' },
} as const;

/** The accounts that are over, and still count. */
export function CreditScoreClosedAccountsScreen({ route }: Props) {
  useLoadEvent('CreditScoreTradeline', LOADED);
  const { closedAccounts = [] } = route.params ?? {};
  return (
    <ScrollLayout withoutGutter testID="closed-accounts-scroll-layout">
      <Box padding="m">
        {closedAccounts.map((account, index) => (
          <CreditLineDetail
            key={positionKey(account.creditor_name ?? '', index)}
            account={account}
            lineType="closed"
            showIcon={false}
          />
        ))}
      </Box>
      <TradelineFooter />
    </ScrollLayout>
  );
}
