import { Box } from '../../atoms/Box';
import { useProductColor } from '../../hooks/useProductColor';
import { GradientBox } from '../../molecules/GradientBox';
import type { ProductName } from '../../theme/productNames';
import { calculateEllipseSize } from './calculateEllipseSize';

const RADIUS = 16;
const BORDER = 1;

interface BaseGradientOfferCardBackgroundProps {
  width: number;
  height: number;
  product?: ProductName;
}

/** A fine line that is brightest in its middle, around a glow from above. */
export function BaseGradientOfferCardBackground(props: BaseGradientOfferCardBackgroundProps) {
  const { width, height, product = 'Brand' } = props;
  const { value = '' } = useProductColor({ product, variant: 'Primary' });
  const glow = calculateEllipseSize(width);
  const backgroundImage = `radial-gradient(circle ${glow.height / 2}px at ${glow.centerX}px ${glow.centerY}px, ${value}, ${value}00)`;
  const box = {
    position: 'absolute',
    top: 0,
    left: 0,
    width,
    height,
    borderRadius: RADIUS,
  } as const;
  return (
    <Box {...box} aria-hidden pointerEvents="none">
      <GradientBox
        {...box}
        colors={[`${value}33`, value, `${value}33`]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        padding="_xxtiny"
      >
        <Box flex={1} borderRadius={RADIUS - BORDER} backgroundColor="backgroundPrimary" />
      </GradientBox>
      <Box {...box} opacity={0.3} style={{ backgroundImage }} />
    </Box>
  );
}
