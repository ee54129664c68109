import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/transactions/strings';
import { EMPTY_STATE_ICONS, EMPTY_STATE_ROUND_UPS_ICON } from './emptyStateIcons';
import { NullStateCard } from './NullStateCard';

export type VantuUpType = 'CASH_BACK' | 'ROUND_UP';

function getEmptyState(type: VantuUpType | undefined) {
  if (type === 'CASH_BACK') {
    return {
      header: templateTs1('transactionsListCashBackEmptyHeader'),
      subtitle: templateTs1('transactionsListCashBackEmptyPaymentsSubHeader'),
      icons: EMPTY_STATE_ICONS,
    };
  }
  if (type === 'ROUND_UP') {
    return {
      header: templateTs1('transactionsListRoundUpsEmptyHeader'),
      subtitle: templateTs1('transactionsListEmptyRoundUpsPaymentsSubHeader'),
      icons: EMPTY_STATE_ROUND_UPS_ICON,
    };
  }
  return {
    header: templateTs1('transactionsListEmptyHeader'),
    subtitle: templateTs1('transactionsListEmptySubHeader'),
    icons: EMPTY_STATE_ICONS,
  };
}

/** Stands where the latest activity would be. */
export const NoTransactionsCard = ({ vantuUpType }: { vantuUpType?: VantuUpType }) => (
  <NullStateCard
    {...getEmptyState(vantuUpType)}
    showIconBorder
    testID="transactions-list-empty-state"
  />
);
