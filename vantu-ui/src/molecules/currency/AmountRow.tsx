import Animated, { SequencedTransition } from 'react-native-reanimated';
import type { AmountRowProps } from './amountRowProps';

/** The characters of an amount; they make room for a new one smoothly. */
export const AmountRow = ({ accessibilityLabel, children }: AmountRowProps) => (
  <Animated.View
    accessible
    accessibilityLabel={accessibilityLabel}
    layout={SequencedTransition}
    style={{ flexDirection: 'row' }}
  >
    {children}
  </Animated.View>
);
