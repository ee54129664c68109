import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useUnspentLoan } from '@/domain/posLoan/inApp/unspentLoan';
import './strings';

/** Leads back to the barcode of a loan that is yet to pay at the till. */
export function UnspentLoanBulletin() {
  const { unspentId } = useUnspentLoan();
  const open = useOpenRoute('PayLater', {
    screen: 'PosLoanInStoreBarcodeScreen',
    params: { loanId: unspentId ?? '', isFromApp: true },
  });
  return unspentId ? (
    <Bulletin
      header={templateTs1('posLoanUnspentTitle')}
      subheader={templateTs1('posLoanUnspentText')}
      product="Loans"
      buttonText={templateTs1('posLoanUnspentButton')}
      onPress={open}
      analytics={['PosLoanUnspentBulletin']}
      testID="pos-loan-unspent"
    />
  ) : null;
}
