/*
 * Connects the wallet row to the transfer sheet: it reads the amount and the selection there, runs
 * the debit card rules on the amount and writes a selection back. The rules need an account, and
 * deviceWalletAccount serves as one because the real card isn't known yet.
 */
import { selectUserDebitAFTSendMinimumAmountLimit } from '@/core/bankingUser/bankingUserFigureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useDebitAFTRules } from '../../sheets/rules/useDebitAFTRules';
import { useTransferSheet } from '../../sheets/TransferSheetContext';
import { deviceWalletAccount } from '../deviceWalletAccount';
import { MobilePaymentRow } from './MobilePaymentRow';

/** The wallet's row where it is offered, with what speaks against the amount. */
export function SheetWalletRow() {
  const sheet = useTransferSheet();
  const { error } = useDebitAFTRules({
    transferAmount: sheet.transferAmount,
    transferType: 'debit-card-to-pocket',
    fromAccount: deviceWalletAccount,
    debitAFTMinimumTransactionAmount: useAppSelector(selectUserDebitAFTSendMinimumAmountLimit),
  });
  // This has to stay below the hooks, which must run in the same order on every render.
  if (!sheet.enableMobilePaymentRow) return null;
  return (
    <MobilePaymentRow
      isMobilePaySelected={sheet.isMobilePaySelected === true}
      handleMobilePayRowSelected={() => sheet.setIsMobilePaySelected?.(true)}
      baseRowAnalyticsProperties={{ transferType: 'debit-card-to-pocket' }}
      error={error}
      testID="transfer-speed-wallet"
    />
  );
}
