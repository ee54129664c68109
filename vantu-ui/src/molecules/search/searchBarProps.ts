import type { Ref } from 'react';
import type { TextInputInstance } from 'react-native';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import type { PlatformTextInputProps } from '../../atoms/platformTextInputProps';
import type { IconName } from '../../icons/icons';
import type { ColorKey } from '../../theme/colors';
import type { ProductName } from '../../theme/productNames';
import type { Theme } from '../../theme/vantuThemeConfig';
import type { Suggestion } from './suggestion';

type FieldProps = Pick<
  PlatformTextInputProps,
  | 'accessibilityLabel'
  | 'editable'
  | 'maxLength'
  | 'onBlur'
  | 'onChangeText'
  | 'onFocus'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'testID'
  | 'value'
>;

export interface SearchBarProps extends FieldProps {
  ref?: Ref<TextInputInstance>;
  icon?: IconName;
  iconColor?: ColorKey;
  withClearInput?: boolean;
  onClearPress?: () => void;
  variant?: keyof Theme['searchBarBoxVariants'];
  searchBarBackgroundColor?: ColorKey;
  isSearchLoading?: boolean;
  /** Follows the value, set off from it, where the field only shows a text. */
  highLightedText?: string;
  /** What the field may offer while it is typed in. */
  suggestions?: readonly Suggestion[];
  onSuggestionPress?: (suggestion: Suggestion, index: number) => void;
  autoFocusWithDelay?: boolean | number;
  product?: ProductName;
  /** Reported when the field takes the focus. */
  analytics?: AnalyticsPair;
}
