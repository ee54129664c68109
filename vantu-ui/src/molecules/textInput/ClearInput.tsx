import { AnimatedBox } from '../../atoms/AnimatedBox';
import { PressableContainer } from '../../atoms/PressableContainer';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import { SLIDE_FROM_RIGHT } from '../../motion/motions';
import { getKitString } from '../../strings/getKitString';
import type { ColorKey } from '../../theme/colors';

interface ClearInputProps {
  onPress?: () => void;
  accessibilityHint?: string;
  color?: ColorKey;
  testID?: string;
}

const TOUCH_MARGIN = 14;

export const ClearInput = (props: ClearInputProps) => (
  <AnimatedBox entering={SLIDE_FROM_RIGHT} disabledExiting>
    <PressableContainer
      onPress={props.onPress}
      accessibilityRole="button"
      accessibilityLabel={getKitString('clear')}
      accessibilityHint={props.accessibilityHint}
      alignItems="center"
      justifyContent="center"
      hitSlop={TOUCH_MARGIN}
      testID={`${props.testID}-clear-button`}
    >
      <VANTUIcon
        name="GenericCloseCircle"
        color={props.color ?? 'contentTertiary'}
        testID={`${props.testID}-clear-icon`}
      />
    </PressableContainer>
  </AnimatedBox>
);
