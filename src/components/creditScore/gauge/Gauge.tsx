import { useMemo } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { VectorAnimationView } from 'vantu-ui/molecules/VectorAnimationView';
import { FULL_DIAL, getGaugeLottie, getSmallGaugeLottie } from './gaugeAnimation';

type GaugeProps = {
  size?: number;
  /** The frame at which the dial stops; 100 is all of it. */
  value?: number;
  variant?: 'large' | 'small';
  duration?: number;
  testID?: string;
};

/** A dial that fills once, up to a value. */
export function Gauge(props: GaugeProps) {
  const { size = 314, value = 0, variant = 'large', duration = 0, testID } = props;
  const source = useMemo(
    () => (variant === 'small' ? getSmallGaugeLottie(value) : getGaugeLottie(value)),
    [variant, value],
  );
  return (
    <Box height={size} aspectRatio={1} testID={testID}>
      <VectorAnimationView
        source={source}
        autoPlay
        loop={false}
        duration={duration}
        style={{ height: size }}
      />
    </Box>
  );
}

/** Filled up to a share of the dial. */
export const ScoreDial = ({ size, share }: { size: number; share: number }) => (
  <Gauge size={size} value={Math.round(FULL_DIAL * share)} testID="credit-score-dial" />
);
