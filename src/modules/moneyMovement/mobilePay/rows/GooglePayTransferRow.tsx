/*
 * Fills the shared WalletTransferRow with Google Pay's icon, label and analytics name, and reports
 * a selection to its opener.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import { type WalletRowProps, WalletTransferRow } from './WalletTransferRow';
import '../strings';

interface GooglePayTransferRowProps extends WalletRowProps {
  onGooglePaySelected: () => void;
}

export const GooglePayTransferRow = ({
  onGooglePaySelected,
  ...row
}: GooglePayTransferRowProps) => (
  <WalletTransferRow
    {...row}
    icon="MoneyMovementsGooglePay"
    name={templateTs1('transferSpeedSelectorRowGooglePayPrimaryLabel')}
    analyticsName="AddMoneySpeedSelectorGooglePay"
    onChange={() => {
      // Pressing a row that is already selected does nothing.
      if (!row.isSelected) onGooglePaySelected();
    }}
  />
);
