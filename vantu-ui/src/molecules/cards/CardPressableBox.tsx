import { PressableContainer } from '../../atoms/PressableContainer';
import type { ColorKey } from '../../theme/colors';
import { CardPressableBoxBgAnimated } from './CardPressableBoxBgAnimated';
import { CardPressableBoxScaleAnimated } from './CardPressableBoxScaleAnimated';
import type { CardSurfaceProps } from './cardSurfaceProps';

export type CardPressableBoxProps = CardSurfaceProps & {
  /** How the card answers a press. */
  animation?: 'none' | 'scale' | 'background';
  /** What the "background" animation turns the card into. */
  animationColor?: ColorKey;
};

export function CardPressableBox(props: CardPressableBoxProps) {
  const { animation, animationColor, ...rest } = props;
  if (animation === 'scale') return <CardPressableBoxScaleAnimated {...rest} />;
  if (animation === 'background') {
    return <CardPressableBoxBgAnimated {...rest} animationColor={animationColor} />;
  }
  return <PressableContainer {...rest} />;
}
