import { useState } from 'react';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { templateTs1 } from '@/core/strings/templateTs1';
import './checkoutStrings';

interface ToggleBackupPaymentMethodCellProps {
  /** How the switch begins. */
  isEnabled: boolean;
  onValueChange: (value: boolean) => void;
}

/** Whether a card shall pay when the account can't. */
export function ToggleBackupPaymentMethodCell(props: ToggleBackupPaymentMethodCellProps) {
  const [isOn, setIsOn] = useState(props.isEnabled);
  return (
    <SwitchCell
      leftColumnPrimaryLabel={templateTs1('wirelessCheckoutBackupPaymentMethodLabel')}
      leftColumnSecondaryLabel={templateTs1('wirelessCheckoutBackupPaymentMethodText')}
      value={isOn}
      onValueChange={(value) => {
        setIsOn(value);
        props.onValueChange(value);
      }}
      product="Wireless"
      analytics={['WirelessBackupPaymentMethodToggle']}
      testID="toggle-backup-payment-method-cell"
    />
  );
}
