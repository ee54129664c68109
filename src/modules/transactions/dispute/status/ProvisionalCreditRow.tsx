import { Divider } from 'vantu-ui/atoms/Divider';
import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ProvisionalCreditInfoSheet } from './ProvisionalCreditInfoSheet';
import './strings';

export function ProvisionalCreditRow({ amount }: { amount: number }) {
  const { actionSheetRef, openSheet } = useSheet();
  return (
    <>
      <Divider />
      <SmallCell
        leftColumnPrimaryLabel={templateTs1('transactionDetailsProvisionalCreditHeader')}
        leftColumnSecondaryLabel={templateTs1('transactionDetailsProvisionalCreditAmount', {
          amount: toCurrencyFormat(amount),
        })}
        multilineSecondaryLabel
        chevron
        onPress={openSheet}
        analytics={['ProvisionalCreditInfoButton']}
        testID="provisional-credit"
      />
      <ProvisionalCreditInfoSheet actionSheetRef={actionSheetRef} />
    </>
  );
}
