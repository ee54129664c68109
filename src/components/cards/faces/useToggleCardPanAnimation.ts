import { Easing } from 'react-native';
import { useGlide } from 'vantu-ui/motion/useGlide';

const CARD_FRONT_DEGREES = 0;
const CARD_BACK_DEGREES = -180;
const CARD_ROTATION_DURATION_MS = 800;

const TURN = { durationMs: CARD_ROTATION_DURATION_MS, easing: Easing.inOut(Easing.quad) };

/** Turns a card over to its back, where the number is, and back again. */
export function useToggleCardPanAnimation(isCardPanShown: boolean) {
  const progress = useGlide(isCardPanShown ? 1 : 0, TURN);
  const turned = (from: number, to: number) => ({
    transform: [
      { perspective: 1200 },
      {
        rotateY: progress.interpolate({
          inputRange: [0, 1],
          outputRange: [`${from}deg`, `${to}deg`],
        }),
      },
    ],
  });
  // A side that faces away is left out altogether: not every system hides it by itself.
  const visible = (before: number, after: number) => ({
    opacity: progress.interpolate({
      inputRange: [0, 0.5, 0.5001, 1],
      outputRange: [before, before, after, after],
    }),
  });
  return {
    cardFrontAnimatedSpinStyle: {
      ...turned(CARD_FRONT_DEGREES, CARD_BACK_DEGREES),
      ...visible(1, 0),
    },
    cardBackAnimatedSpinStyle: {
      ...turned(CARD_BACK_DEGREES, CARD_FRONT_DEGREES),
      ...visible(0, 1),
    },
  };
}
