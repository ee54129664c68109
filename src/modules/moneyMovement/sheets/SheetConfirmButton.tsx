import { useEffect, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import { MobilePaymentButton } from '../mobilePay/buttons/MobilePaymentButton';
import { ConfirmButton } from '../transfer/ConfirmButton';
import { useTransferSheet } from './TransferSheetContext';
import '../mobilePay/strings';
import '@/domain/transfers/texts/strings';

interface SheetConfirmButtonProps {
  label: string;
  /** What there is to know before the press, such as a fee. */
  note?: string;
  isReady: boolean;
  showsTerms?: boolean;
}

/** Makes the transfer, and says so while a lost reply is looked up. */
export function SheetConfirmButton(props: SheetConfirmButtonProps) {
  const { label, note, isReady, showsTerms = true } = props;
  const sheet = useTransferSheet();
  const isChecking = sheet.isTransferRequestLoading && sheet.isCheckingTransfer;
  const isByWallet = isReady && sheet.isMobilePaySelected && !sheet.isTransferRequestLoading;
  const hint = isByWallet && sheet.wasMobilePayLeft ? templateTs1('mobilePayNotPaid') : note;
  const status = isChecking ? templateTs1('transferSheetCheckingTransfer') : hint;

  // It stands where the button that led here stood: a double tap on that one moves no money.
  const [hasBeenSeen, setHasBeenSeen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasBeenSeen(true), HALF_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Box gap="s">
      {status ? (
        <Text variant="body-s-regular" color="contentSecondary" textAlign="center" role="status">
          {status}
        </Text>
      ) : null}
      <ConfirmButton
        showTermsAndConditions={showsTerms}
        label={label}
        product={sheet.product}
        disabled={!isReady || !hasBeenSeen}
        loading={sheet.isTransferRequestLoading}
        onPress={sheet.onTransferPress}
        button={
          isByWallet ? (
            <MobilePaymentButton
              handlePayPress={() => sheet.onTransferWithMobilePayPress?.()}
              testID="confirm-transfer-by-wallet"
            />
          ) : undefined
        }
      />
    </Box>
  );
}
