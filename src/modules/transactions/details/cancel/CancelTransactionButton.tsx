import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingTransactionDetails } from '@/domain/banking/endpoints/transactionDetails';
import { toTransactionAmount } from '@/domain/transactions/rules/transactionFormats';
import { type ReadAgain, useCancelTransaction } from './useCancelTransaction';
import './strings';

type Props = { transaction: BankingTransactionDetails; refetch: ReadAgain };

export function CancelTransactionButton({ transaction, refetch }: Props) {
  const { showDialog } = useSpeedBumpDialog();
  const { cancel, isCanceling } = useCancelTransaction(transaction, refetch);
  const ask = () =>
    showDialog({
      header: templateTs1('cancelTransactionTitle'),
      primaryBody: templateTs1('cancelTransactionBody', {
        amount: toTransactionAmount(transaction.amount, true),
      }),
      product: 'Cash',
      primaryButton: {
        text: templateTs1('cancelTransactionButton'),
        analytics: ['CancelTransactionConfirm'],
        onPress: cancel,
      },
      secondaryButton: {
        text: templateTs1('cancelTransactionKeep'),
        analytics: ['CancelTransactionKeep'],
        onPress: () => {},
      },
    });
  return (
    <Box marginBottom="l">
      <Button
        variant="secondary"
        color="productCash"
        loading={isCanceling}
        onPress={ask}
        analytics={['CancelTransaction']}
        testID="cancel-transaction"
      >
        {templateTs1('cancelTransactionButton')}
      </Button>
    </Box>
  );
}
