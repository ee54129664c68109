import { Card } from 'vantu-ui/molecules/cards/Card';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BarcodeProblemKind } from './useCashBarcode';
import '../strings';

interface Props {
  problem: BarcodeProblemKind;
  onRenew: () => void;
  onChangeAmount: () => void;
}

const TEST_ID = 'cash-barcode-problem';

/** Stands in the place of a barcode that can't be shown, with the way on. */
export function BarcodeProblem({ problem, onRenew, onChangeAmount }: Props) {
  if (problem === 'failed') {
    return (
      <LoadFailedCard
        title={templateTs1('cashBarcodeFailedTitle')}
        onRetry={onRenew}
        testID={TEST_ID}
      />
    );
  }
  const isExpired = problem === 'expired';
  return (
    <Card variant="flat" testID={TEST_ID}>
      <ListMessage
        title={templateTs1(isExpired ? 'cashBarcodeExpiredTitle' : 'cashBarcodeRefusedTitle')}
        text={templateTs1(isExpired ? 'cashBarcodeExpiredText' : 'cashBarcodeRefusedText')}
        buttonText={templateTs1(isExpired ? 'cashBarcodeNewOne' : 'cashBarcodeChangeAmount')}
        buttonColor="productCash"
        onPress={isExpired ? onRenew : onChangeAmount}
        analytics={[isExpired ? 'CashBarcodeRenew' : 'CashBarcodeChangeAmount']}
        testID={`${TEST_ID}-message`}
      />
    </Card>
  );
}
