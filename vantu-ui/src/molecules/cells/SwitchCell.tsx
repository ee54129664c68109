import { isValidElement, type ReactNode } from 'react';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { Text, type TextProps } from '../../atoms/Text';
import type { ProductName } from '../../theme/productNames';
import { Switch } from '../Switch';
import { SmallCell, type SmallCellProps } from './baseCells';

type SwitchCellProps = Omit<SmallCellProps, 'onPress' | 'RightmostColumn' | 'disabled'> & {
  value: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  product?: ProductName;
  analytics?: AnalyticsPair;
};

/** A setting that is on or off, and is read whole. Only the switch itself is pressed. */
export function SwitchCell(props: SwitchCellProps) {
  const { value, onValueChange, disabled = false, product, analytics = [''], ...rest } = props;
  const { skeleton, testID } = rest;
  return (
    <SmallCell
      multilinePrimaryLabel
      multilineSecondaryLabel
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

function switchLabel({ leftColumnPrimaryLabel: label, LeftColumnPrimary }: SmallCellProps) {
  if (typeof label === 'string') return label;
  return label?.text ?? extractTextElementString(LeftColumnPrimary) ?? '';
}

/** The words of a text element; nothing for a node of any other kind. */
function extractTextElementString(node: ReactNode): string | undefined {
  if (!isValidElement<TextProps>(node) || node.type !== Text) return undefined;
  const { children } = node.props;
  return typeof children === 'string' ? children : undefined;
}
