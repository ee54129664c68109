import { StyleSheet } from 'react-native';
import { GradientView } from '../../atoms/GradientView';

interface KeypadDividerProps {
  /** Beside the key or under it. */
  side: 'right' | 'bottom';
  /** At the keypad's edge the line fades into the second colour. */
  fades: 'atStart' | 'atEnd' | 'nowhere';
  colors: readonly [line: string, edge: string];
}

const ACROSS = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

/** One key's piece of a line between the keys. */
export function KeypadDivider({ side, fades, colors: [line, edge] }: KeypadDividerProps) {
  return (
    <GradientView
      style={[styles.divider, side === 'right' ? styles.right : styles.bottom]}
      colors={[fades === 'atStart' ? edge : line, fades === 'atEnd' ? edge : line]}
      {...(side === 'bottom' && ACROSS)}
    />
  );
}

const styles = StyleSheet.create({
  divider: { position: 'absolute', right: 0, bottom: 0, pointerEvents: 'none' },
  right: { top: 0, width: 1 },
  bottom: { left: 0, height: 1 },
});
