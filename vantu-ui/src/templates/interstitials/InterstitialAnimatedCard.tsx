/*
 * Shows a looping animation centred in a box of fixed height and hidden from screen readers.
 */
import { StyleSheet } from 'react-native';
import { Box } from '../../atoms/Box';
import {
  VectorAnimationView,
  type VectorAnimationViewProps,
} from '../../molecules/VectorAnimationView';

interface InterstitialAnimatedCardProps {
  animationSource: VectorAnimationViewProps['source'];
  /**
   * A change gives the player a new key and so mounts it anew: the animation starts over instead
   * of going on where it stopped.
   */
  play: boolean;
  cardHeight: number;
  testID?: string;
}

export const InterstitialAnimatedCard = (props: InterstitialAnimatedCardProps) => (
  <Box
    height={props.cardHeight}
    justifyContent="center"
    alignItems="center"
    aria-hidden
    testID={props.testID}
  >
    <VectorAnimationView
      // The player looks at this only when it starts.
      key={String(props.play)}
      source={props.animationSource}
      autoPlay={props.play}
      loop
      style={styles.animation}
    />
  </Box>
);

/**
 * Fills the box, so cardHeight alone decides the height.
 */
const styles = StyleSheet.create({ animation: { width: '100%', height: '100%' } });
