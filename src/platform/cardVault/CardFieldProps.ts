import type { StyleProp, ViewStyle } from 'react-native';
import type { CardFieldState } from './cardVaultTypes';

export interface CardFieldProps {
  label?: string;
  /** Filled in for the customer, for instance from a scanned card. */
  text?: string;
  flex?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onStateChange: (state: CardFieldState) => void;
}
