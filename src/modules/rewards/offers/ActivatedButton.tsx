import { StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Button, type ButtonProps } from 'vantu-ui/molecules/button/Button';
import { VectorAnimationView } from 'vantu-ui/molecules/VectorAnimationView';
import { useReducedMotion } from 'vantu-ui/motion/useReducedMotion';
import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import { sparkleLayer } from '@/components/sparkleLayer';

type SwitchProps = Omit<ButtonProps, 'color'> & { isActivated: boolean };

/** Switches an offer on and off. It sparkles once when the offer is on, and is quiet from then on. */
export const ActivatedButton = (props: SwitchProps) => (
  <SparklingButton {...props} color={props.isActivated ? 'gray2' : 'productPoints'} />
);

/** The same for an offer that gives more than usual. */
export const ActivatedBoostedButton = (props: SwitchProps) => (
  <SparklingButton {...props} color={props.isActivated ? 'productPointsDark' : 'productPoints'} />
);

function SparklingButton({ isActivated, ...button }: SwitchProps & { color: ButtonColor }) {
  const isStill = useReducedMotion();
  return (
    <Box>
      <Button size="small" hapticFeedback {...button} />
      {isActivated && !button.loading && !isStill ? (
        <Box pointerEvents="none" style={StyleSheet.absoluteFill}>
          <VectorAnimationView
            source={activatedAnimation}
            autoPlay
            loop={false}
            style={StyleSheet.absoluteFill}
            testID={`${button.testID}-animation`}
          />
        </Box>
      ) : null}
    </Box>
  );
}

const LENGTH = 70;

const sparkle = sparkleLayer({
  color: [0.62, 0.93, 0.75, 1],
  sizes: [
    [0, 0],
    [16, 120],
    [40, 0],
  ],
  length: LENGTH,
});

/** Sparkles run over the button and go. */
const activatedAnimation = {
  v: '5.7.4',
  fr: 60,
  ip: 0,
  op: LENGTH,
  w: 84,
  h: 32,
  assets: [],
  layers: [
    { x: 10, y: 9, radius: 6, start: 0 },
    { x: 30, y: 26, radius: 5, start: 8 },
    { x: 54, y: 7, radius: 5, start: 16 },
    { x: 74, y: 22, radius: 7, start: 24 },
  ].map(sparkle),
};
