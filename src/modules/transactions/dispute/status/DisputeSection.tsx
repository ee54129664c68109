import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { canBeDisputed } from '@/domain/disputes/canBeDisputed';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import { useTransactionPocket } from '../../details/useTransactionPocket';
import { DisputeDetails } from './DisputeDetails';
import './strings';

/** A transaction's dispute, or else the way to open one. */
export function DisputeSection({ transaction }: { transaction: BankingTransactionDetails }) {
  const { is_disputed, trn_id } = transaction;
  const pocket = useTransactionPocket(transaction);
  const openForm = useOpenRoute('TransactionDisputeForm', {
    purchase: { transactionId: trn_id, pocketId: pocket.pocketId },
  });
  if (is_disputed) return <DisputeDetails transactionId={trn_id} {...pocket} />;
  if (!canBeDisputed(transaction)) return null;
  return (
    <Card>
      <SmallCell
        leftColumnPrimaryLabel={templateTs1('disputeEntryTitle')}
        leftColumnSecondaryLabel={templateTs1('disputeEntrySubtitle')}
        multilineSecondaryLabel
        chevron
        onPress={openForm}
        analytics={['TransactionDetailsDisputeButton']}
        testID="dispute-entry"
      />
    </Card>
  );
}
