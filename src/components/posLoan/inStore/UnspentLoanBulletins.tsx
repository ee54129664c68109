import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { toCurrencyFormat } from '@/core/format/currency';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLoansAtTill } from '@/domain/posLoan/inApp/loansAtTill';
import './strings';

/** Lead back to the barcodes of loans that are yet to pay at the till. */
export const UnspentLoanBulletins = () =>
  useLoansAtTill().loans.map(
    ({ posLoanId, barcode }) =>
      barcode && <UnspentLoan key={posLoanId} loanId={posLoanId} amount={barcode.loan_amount} />,
  );

function UnspentLoan({ loanId, amount }: { loanId: string; amount?: number }) {
  const open = useOpenRoute('PayLater', {
    screen: 'PosLoanInStoreBarcodeScreen',
    params: { loanId, isFromApp: true },
  });
  return (
    <Bulletin
      header={templateTs1('posLoanUnspentTitle')}
      subheader={
        amount
          ? templateTs1('posLoanUnspentAmount', { amount: toCurrencyFormat(amount) })
          : templateTs1('posLoanUnspentText')
      }
      product="Loans"
      buttonText={templateTs1('posLoanUnspentButton')}
      onPress={open}
      analytics={['PosLoanUnspentBulletin']}
      testID="pos-loan-unspent"
    />
  );
}
