import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isRepeated } from '@/domain/transfers/recurringTransfers';
import { describeCardFee } from '../transfer/describeCardFee';
import { useDebitOCTFee } from './rules/useDebitOCTFee';
import { SheetConfirmButton } from './SheetConfirmButton';
import { SheetRecurrence } from './SheetRecurrence';
import { useTransferSheet } from './TransferSheetContext';
import '@/domain/transfers/texts/strings';

interface SheetConfirmProps {
  /** One of the page's accounts is chosen. */
  isReady: boolean;
  /** Whichever pocket is chosen, the transfer can repeat, and a single one needs no agreement. */
  isBetweenPockets?: boolean;
}

/** Ends a page of accounts. What repeats is summed up before it is confirmed. */
export function SheetConfirm({ isReady, isBetweenPockets = false }: SheetConfirmProps) {
  const { transferAmount, isRecurrent, ...sheet } = useTransferSheet();
  const isMoneyOut = sheet.direction === 'to';
  const fee = useDebitOCTFee(transferAmount);
  const hasFee = isReady && isMoneyOut && sheet.toAccount?.isDebitCard && fee;
  return (
    <Box>
      {isReady || isBetweenPockets ? <SheetRecurrence /> : null}
      {isRepeated(sheet.recurringTransferState) ? (
        <Button
          color={getProductButtonColor(sheet.product)}
          disabled={!isReady}
          onPress={() =>
            sheet.openPage({ name: 'RecurringTransferDetailsSheet', params: { isRecurrent } })
          }
          analytics={['RecurringTransferContinueButton']}
          testID="transfer-sheet-continue"
        >
          {templateTs1('continue')}
        </Button>
      ) : (
        <SheetConfirmButton
          label={templateTs1(
            isMoneyOut ? 'transferSheetMoveAmountButton' : 'transferSheetAddAmountButton',
            { amount: toCurrencyFormat(transferAmount) },
          )}
          note={hasFee ? describeCardFee(transferAmount, fee) : undefined}
          isReady={isReady}
          showsTerms={!isBetweenPockets}
        />
      )}
    </Box>
  );
}
