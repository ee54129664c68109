import { StyleSheet } from 'react-native';
import { Box } from '../../atoms/Box';
import { VectorAnimationView } from '../../molecules/VectorAnimationView';
import type { ProductName } from '../../theme/productNames';
import { getProductArrows } from './productArrows';

const SIDE = 48;

interface AnimatedArrowsProps {
  product?: ProductName;
  /** Keeps the place free. */
  hideAnimation?: boolean;
  testID?: string;
}

/** Leads the eye down a page that goes on below. */
export const AnimatedArrows = (props: AnimatedArrowsProps) => (
  <Box height={SIDE} alignItems="center" aria-hidden testID={props.testID}>
    {props.hideAnimation ? null : (
      <VectorAnimationView
        source={getProductArrows(props.product ?? 'Brand')}
        autoPlay
        loop
        style={styles.arrows}
      />
    )}
  </Box>
);

const styles = StyleSheet.create({ arrows: { width: SIDE, height: SIDE } });
