import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { toCurrencyFormat } from '@/core/format/currency/toCurrencyFormat';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ConfirmButton } from '../transfer/ConfirmButton';
import { useTransferSheet } from './TransferSheetContext';
import './strings';

/** Makes the transfer; `isReady` once an account outside is chosen. */
export function SheetConfirm({ isReady }: { isReady: boolean }) {
  const sheet = useTransferSheet();
  const isMoneyOut = sheet.direction === 'to';
  return (
    <Box gap="s">
      {sheet.isCheckingTransfer ? (
        <Text variant="body-s-regular" color="contentSecondary" textAlign="center" role="status">
          {templateTs1('transferSheetCheckingTransfer')}
        </Text>
      ) : null}
      <ConfirmButton
        showTermsAndConditions
        label={templateTs1(
          isMoneyOut ? 'transferSheetMoveAmountButton' : 'transferSheetAddAmountButton',
          { amount: toCurrencyFormat(sheet.transferAmount) },
        )}
        product={sheet.product}
        disabled={!isReady}
        loading={sheet.isTransferRequestLoading}
        onPress={sheet.onTransferPress}
      />
    </Box>
  );
}
