import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { DetailsRow } from '@/components/transactions/DetailsRow';
import { buildPointsTileProps } from '@/components/transactions/getEarnings';
import { useOpener } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getPointsText } from '@/domain/points/pointsTexts';
import {
  buildRewardsSectionProps,
  getRewardCurrencyOrPercentage,
} from '@/domain/rewards/transactionRewards';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import './strings';

const TEST_ID = 'transaction-earned';

/** The cash back and the points that came of a transaction; points lead to their place in the ledger. */
export function EarnedRewards({ transaction }: { transaction: TransactionListTransaction }) {
  const opener = useOpener();
  const rewards = buildRewardsSectionProps(transaction);
  // Others aren't settled yet.
  const points = buildPointsTileProps(transaction).filter(
    ({ linked_transaction_id }) => linked_transaction_id,
  );
  if (rewards.length === 0 && points.length === 0) return null;
  return (
    <Box testID={TEST_ID}>
      <SectionTitle
        size="tiny"
        title={templateTs1('transactionDetailsEarnedHeader')}
        testID={TEST_ID}
      />
      <Card>
        {rewards.length > 0 ? (
          <DetailsRow
            title={templateTs1('transactionDetailsEarnedCashBack')}
            subtitle={getRewardCurrencyOrPercentage(rewards)}
            borderBottom={points.length > 0}
            testID={`${TEST_ID}-cash-back`}
          />
        ) : null}
        {points.map(({ linked_ledger_entry_id: id, display_name, payout }, index) => (
          <DetailsRow
            key={id ?? index}
            title={display_name ?? templateTs1('transactionDetailsEarnedPoints')}
            subtitle={getPointsText(payout)}
            onPress={
              id
                ? opener([
                    'Points',
                    {
                      screen: 'PointsEntryDetailsScreen',
                      params: { id, isModal: true, canClose: true },
                    },
                  ])
                : undefined
            }
            analytics={['TransactionPoints']}
            borderBottom={index < points.length - 1}
            testID={`${TEST_ID}-points-${index}`}
          />
        ))}
      </Card>
    </Box>
  );
}
