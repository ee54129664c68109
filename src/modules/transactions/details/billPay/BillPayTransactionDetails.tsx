import { Card } from 'vantu-ui/molecules/cards/Card';
import { CellText } from 'vantu-ui/molecules/cells/CellText';
import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';
import { DetailsRow } from '@/components/transactions/DetailsRow';
import { useLoadEvent } from '@/core/analytics/useLoadEvent';
import { toCamelCase } from '@/core/format/text';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type BillPayment, toBillPayRows } from './toBillPayRows';
import './strings';

const SHOWN = { status: 'loaded', properties: { Visible: true } } as const;

function explain(status: string): string | undefined {
  if (status === 'Payment issue') return templateTs1('transactionDetailsBillPayIssue');
  return status === 'Canceled' ? templateTs1('transactionDetailsBillPayCanceled') : undefined;
}

/** How far the payment of a bill has come. */
export function BillPayTransactionDetails(payment: BillPayment) {
  useLoadEvent('BillPayTransactionDetails', SHOWN);
  const { status } = payment;
  const rows = toBillPayRows(payment);
  return (
    <>
      {status ? (
        <Card>
          <DetailsCell
            leftColumnPrimaryLabel={templateTs1('transactionDetailsBillPayStatus')}
            leftColumnSecondaryLabel={toCamelCase(status)}
            LeftColumnTertiary={
              explain(status) && (
                <CellText cellTextVariant="secondary" multiline>
                  {explain(status)}
                </CellText>
              )
            }
            chevron={false}
            testID="bill-pay-status"
          />
        </Card>
      ) : null}
      <Card testID="bill-pay-details">
        {rows.map((row, index) => (
          <DetailsRow key={row.testID} {...row} borderBottom={index < rows.length - 1} />
        ))}
      </Card>
    </>
  );
}
