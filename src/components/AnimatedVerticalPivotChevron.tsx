import { Animated } from 'react-native';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { IconSize } from 'vantu-ui/theme/iconSizes';

interface AnimatedVerticalPivotChevronProps {
  /** From 0, where it points down, to 1, where it points up. */
  progress: Animated.Value;
  color?: ColorKey;
  size?: IconSize;
  testID?: string;
}

/** An arrow that turns over with what it opens. */
export function AnimatedVerticalPivotChevron(props: AnimatedVerticalPivotChevronProps) {
  const { progress, color = 'contentPrimary', size = 'xs', testID } = props;
  const scaleY = progress.interpolate({ inputRange: [0, 1], outputRange: [1, -1] });
  return (
    <Animated.View style={{ transform: [{ scaleY }] }}>
      <VANTUIcon name="UtilityCellChevronDown" size={size} color={color} testID={testID} />
    </Animated.View>
  );
}
