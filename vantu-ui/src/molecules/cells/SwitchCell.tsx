import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import type { ProductName } from '../../theme/productNames';
import { Switch } from '../Switch';
import { extractTextElementString } from './extractTextElementString';
import { SmallCell, type SmallCellProps } from './SmallCell';

type SwitchCellProps = Omit<SmallCellProps, 'onPress' | 'RightmostColumn' | 'disabled'> & {
  value: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  product?: ProductName;
  analytics?: AnalyticsPair;
};

function switchLabel({ leftColumnPrimaryLabel: label, LeftColumnPrimary }: SmallCellProps) {
  if (typeof label === 'string') return label;
  return label?.text ?? extractTextElementString(LeftColumnPrimary) ?? '';
}

/** A setting that is on or off. Only the switch itself is pressed. */
export function SwitchCell(props: SwitchCellProps) {
  const { value, onValueChange, disabled = false, product, analytics = [''], ...rest } = props;
  const { skeleton, testID } = rest;
  return (
    <SmallCell
      chevron={false}
      {...rest}
      accessible={false}
      disabled={disabled}
      RightmostColumn={
        <Switch
          value={value}
          onValueChange={onValueChange}
          disabled={disabled}
          skeleton={skeleton}
          product={product}
          analytics={analytics}
          accessibilityLabel={switchLabel(rest)}
          testID={`${testID}-switch`}
        />
      }
    />
  );
}
