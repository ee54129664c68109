import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { CheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferRuleError } from '@/domain/transfers/rules/runRules';
import { isAndroid, isIOS } from '@/platform/os';
import { useTransferSheet } from '../sheets/TransferSheetContext';
import './strings';
import '@/domain/transfers/texts/strings';

interface MobilePaymentRowProps extends Pick<WalletRowProps, 'error' | 'testID'> {
  baseRowAnalyticsProperties?: WalletRowProps['baseAnalyticsProperties'];
  isMobilePaySelected: boolean;
  handleMobilePayRowSelected: () => void;
}

/** The wallet of this phone, among the ways to add money. */
export function MobilePaymentRow(props: MobilePaymentRowProps) {
  const { product, isTransferRequestLoading } = useTransferSheet();
  const row: WalletRowProps = {
    isSelected: props.isMobilePaySelected,
    baseAnalyticsProperties: props.baseRowAnalyticsProperties,
    borderBottom: true,
    error: props.error,
    disabled: isTransferRequestLoading,
    product,
    testID: props.testID,
  };
  const select = props.handleMobilePayRowSelected;
  if (isIOS()) return <ApplePayTransferRow {...row} onApplePaySelected={select} />;
  return isAndroid() ? <GooglePayTransferRow {...row} onGooglePaySelected={select} /> : null;
}

/** What the rows of both wallets are given. */
export interface WalletRowProps {
  isSelected: boolean;
  baseAnalyticsProperties?: AnalyticsPair[1];
  borderBottom?: boolean;
  /** Why this amount can't be paid. */
  error?: TransferRuleError;
  disabled?: boolean;
  product: ProductName;
  testID: string;
}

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
      if (!row.isSelected) onGooglePaySelected();
    }}
  />
);

interface WalletTransferRowProps extends WalletRowProps {
  icon: IconName;
  name: string;
  analyticsName: string;
  onChange: () => void;
}

function WalletTransferRow(props: WalletTransferRowProps) {
  const { icon, name, analyticsName, baseAnalyticsProperties, isSelected, error, ...cell } = props;
  return (
    <CheckmarkCell
      {...cell}
      side="right"
      LeftmostColumn={
        <Box opacity={error ? 0.6 : 1}>
          <VANTUIcon name={icon} size="sxl" product={cell.product} />
        </Box>
      }
      leftColumnPrimaryLabel={name}
      leftColumnSecondaryLabel={
        error?.displayToUser
          ? error.message
          : templateTs1('transferAccountSelectorRowDebitSecondaryLabelInstant')
      }
      multilineSecondaryLabel
      selected={isSelected && !error}
      disabled={cell.disabled || error !== undefined}
      italicized={error !== undefined}
      analytics={[analyticsName, { ...baseAnalyticsProperties, selectedSpeed: 'INSTANT_TRANSFER' }]}
    />
  );
}
