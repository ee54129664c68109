/*
 * Lays out the row that both wallets share, as a cell with an icon, two lines of text and a
 * checkmark. A rule error changes several things at once: the icon fades, the text turns italic,
 * the checkmark goes and the row can't be pressed.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { CheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferRuleError } from '@/domain/transfers/rules/runRules';
import '@/domain/transfers/texts/strings';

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

interface WalletTransferRowProps extends WalletRowProps {
  icon: IconName;
  name: string;
  analyticsName: string;
  onChange: () => void;
}

export function WalletTransferRow(props: WalletTransferRowProps) {
  // What is left in cell goes to CheckmarkCell as it is, and is spread first there so that the
  // disabled computed below replaces the caller's. An error that isn't meant for the user still
  // disables the row, but the second line then keeps its usual text.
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
      hapticFeedback
      analytics={[analyticsName, { ...baseAnalyticsProperties, selectedSpeed: 'INSTANT_TRANSFER' }]}
    />
  );
}
