import { useBottomSheet } from '@gorhom/bottom-sheet';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useDesignTheme } from '../../theme/useDesignTheme';

interface BackdropProps {
  /** Where the sheet stands, from closed at -1 to its first height at 0 and on. */
  animatedIndex: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
  /** Only "close" lets a press on the backdrop close the sheet. */
  pressBehavior?: 'close' | 'none';
}

/** Dims the page below a sheet, as far as the sheet has come up. */
export function Backdrop({ animatedIndex, style, pressBehavior = 'close' }: BackdropProps) {
  const { colors, backdropVariants } = useDesignTheme();
  const { close } = useBottomSheet();
  const { backgroundColor, opacity } = backdropVariants.translucent;
  const dimming = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.value, [-1, 0], [0, opacity], Extrapolation.CLAMP),
  }));
  return (
    <Animated.View
      aria-hidden
      style={[style, { backgroundColor: colors[backgroundColor] }, dimming]}
      testID="action-sheet-backdrop"
    >
      <Pressable
        tabIndex={-1}
        onPress={pressBehavior === 'close' ? () => close() : undefined}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}
