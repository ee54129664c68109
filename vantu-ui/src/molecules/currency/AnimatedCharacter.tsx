import { AnimatedBox } from '../../atoms/AnimatedBox';
import type { Motion } from '../../motion/motions';
import type { ColorKey } from '../../theme/colors';
import { useDesignTheme } from '../../theme/useDesignTheme';
import CurrencyText from './CurrencyText';

interface AnimatedCharacterProps {
  char: string;
  fontSize: number;
  /** It was there from the start and doesn't enter. */
  hideOnMount?: boolean;
  isTrailing?: boolean;
  color?: ColorKey;
}

const ANIMATION_DURATION = 200;
const ENTERING: Motion = { opacity: 0, scale: 0.5, durationMs: ANIMATION_DURATION };
const LEAVING: Motion = { opacity: 0, scale: 0, durationMs: ANIMATION_DURATION };
const HALF_OPACITY = '80';

export default function AnimatedCharacter(props: AnimatedCharacterProps) {
  const { char, fontSize, hideOnMount, isTrailing, color = 'contentPrimary' } = props;
  const { colors } = useDesignTheme();
  const textColor = `${colors[color]}${isTrailing ? HALF_OPACITY : ''}`;
  return (
    <AnimatedBox entering={ENTERING} exiting={LEAVING} disabledEntering={hideOnMount}>
      <CurrencyText style={{ fontSize, color: textColor }}>{char}</CurrencyText>
    </AnimatedBox>
  );
}
