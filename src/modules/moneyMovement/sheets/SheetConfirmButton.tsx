import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ConfirmButton } from '../transfer/ConfirmButton';
import { useTransferSheet } from './TransferSheetContext';
import './strings';

interface SheetConfirmButtonProps {
  label: string;
  /** What there is to know before the press, such as a fee. */
  note?: string;
  isReady: boolean;
}

/** Makes the transfer, and says so while a lost reply is looked up. */
export function SheetConfirmButton({ label, note, isReady }: SheetConfirmButtonProps) {
  const sheet = useTransferSheet();
  const isChecking = sheet.isTransferRequestLoading && sheet.isCheckingTransfer;
  const status = isChecking ? templateTs1('transferSheetCheckingTransfer') : note;
  return (
    <Box gap="s">
      {status ? (
        <Text variant="body-s-regular" color="contentSecondary" textAlign="center" role="status">
          {status}
        </Text>
      ) : null}
      <ConfirmButton
        showTermsAndConditions
        label={label}
        product={sheet.product}
        disabled={!isReady}
        loading={sheet.isTransferRequestLoading}
        onPress={sheet.onTransferPress}
      />
    </Box>
  );
}
