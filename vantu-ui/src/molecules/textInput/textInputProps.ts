import type { StyleProp, ViewStyle } from 'react-native';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import type { BoxProps } from '../../atoms/Box';
import type { CheckmarkProps } from '../../atoms/Checkmark';
import type { PressableContainerProps } from '../../atoms/PressableContainer';
import type { ColorKey } from '../../theme/colors';
import type { ProductName } from '../../theme/productNames';
import type { TextVariant } from '../../theme/typography';
import type { TextInputBoxVariant } from './TextInputBox';
import type { TextInputComponentProps, TextInputVariant } from './TextInputComponent';
import type { RightNodeKind } from './TextInputRightNode';

export interface TooltipProps {
  /** The line under the box: a hint or, in an error, its message. */
  tooltip?: string;
  isError?: boolean;
  /** Gives up the room kept for that line, so that a message moves what stands below. */
  dangerouslyHideTooltip?: boolean;
  tooltipLink?: string;
  onTooltipLinkPress?: () => void;
  tooltipLinkColor?: ColorKey;
  tooltipLinkDisabled?: boolean;
}

interface CheckBoxProps {
  checkBoxSelected?: boolean;
  checkBoxOnChange?: CheckmarkProps['onChange'];
  checkBoxVariant?: CheckmarkProps['variant'];
  checkBoxDisabled?: boolean;
  checkBoxAnalytics?: AnalyticsPair;
}

/** What the field draws around the text that is typed or chosen. */
export interface FieldProps extends TooltipProps, CheckBoxProps {
  label?: string;
  /** Read out in the label's place. */
  labelAccessibilityLabel?: string;
  labelTextVariant?: TextVariant;
  /** Keeps the label above the value's place while the field is empty. */
  alwaysShowLabel?: boolean;
  /** Shows the value's place, with its placeholder, while the field is empty. */
  alwaysShowValue?: boolean;
  leadingText?: string;
  rightNode?: RightNodeKind;
  /** Offers a button that empties the field. */
  onClearPress?: () => void;
  /** Makes the field one that is pressed to choose, not typed in. */
  onPress?: PressableContainerProps['onPress'];
  /** What is chosen from is open. */
  isActive?: boolean;
  boxAccessibilityRole?: PressableContainerProps['accessibilityRole'];
  /** The `nativeID` of the list that a "combobox" has open. */
  openListID?: string;
  product?: ProductName;
  variant?: TextInputVariant;
  textInputBoxVariant?: TextInputBoxVariant;
  backgroundColor?: ColorKey;
  flex?: number;
  style?: StyleProp<ViewStyle>;
  analytics?: AnalyticsPair;
  'aria-live'?: BoxProps['aria-live'];
}

type PlatformProps = Omit<TextInputComponentProps, keyof FieldProps | 'value'>;

export interface TextInputProps extends PlatformProps, FieldProps {
  value?: string;
  autoFocusWithDelay?: boolean | number;
  onEnterKeyPress?: () => void;
}
