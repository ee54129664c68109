import type { StyleProp, ViewStyle } from 'react-native';

export type WalletButtonName = 'ApplePayButton' | 'GooglePayButton';

export interface WalletButtonProps {
  onPress: () => void;
  /** What Apple's button says. */
  buttonType?: 'PLAIN' | 'ADD_MONEY';
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
