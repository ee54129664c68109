import { StyleSheet } from 'react-native';
import { Box } from '../../atoms/Box';
import { useReducedMotion } from '../../motion/useReducedMotion';
import { VectorAnimationView, type VectorAnimationViewProps } from '../VectorAnimationView';
import { CONFETTI_ASSET, type ConfettiType } from './confettiAssets';

type ConfettiProps = Omit<VectorAnimationViewProps, 'source'> & { type?: ConfettiType };

/** Rains over everything that it is laid over, which can still be pressed. */
export function Confetti({ type = 'azure', ...player }: ConfettiProps) {
  const isStill = useReducedMotion();
  return (
    <Box style={StyleSheet.absoluteFill} pointerEvents="none">
      {isStill ? null : (
        <VectorAnimationView
          resizeMode="cover"
          {...player}
          source={CONFETTI_ASSET[type]}
          style={styles.player}
        />
      )}
    </Box>
  );
}

const styles = StyleSheet.create({ player: { width: '100%', height: '100%' } });
