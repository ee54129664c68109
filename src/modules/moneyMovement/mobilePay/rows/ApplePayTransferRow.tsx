/*
 * Fills the shared WalletTransferRow with Apple Pay's icon, label and analytics name. A change of
 * the row goes straight to onApplePaySelected, whether or not the row is selected already.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import { type WalletRowProps, WalletTransferRow } from './WalletTransferRow';
import '../strings';

interface ApplePayTransferRowProps extends WalletRowProps {
  onApplePaySelected: () => void;
}

export const ApplePayTransferRow = ({ onApplePaySelected, ...row }: ApplePayTransferRowProps) => (
  <WalletTransferRow
    {...row}
    icon="MoneyMovementsApplePay"
    name={templateTs1('transferSpeedSelectorRowApplePayPrimaryLabel')}
    analyticsName="AddMoneySpeedSelectorApplePay"
    onChange={onApplePaySelected}
  />
);
