import { useCallback, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { Box, type BoxProps } from '../../atoms/Box';
import { triggerImpactMediumHaptic } from '../../haptics/triggerHaptic';
import type { ColorKey } from '../../theme/colors';
import { KeypadCell } from './KeypadCell';
import {
  type Grid,
  getBorderHorizontalGradient,
  getBorderVerticalGradient,
} from './keypadDividers';

interface KeypadProps extends Omit<BoxProps, 'backgroundColor'> {
  /** Takes "0" to "9", "." or, from the key that deletes, "<". */
  onPress: (key: string) => void;
  cells?: Grid;
  rowHeight?: number;
  backgroundColor?: ColorKey;
  contentColor?: ColorKey;
  contentColorPressed?: ColorKey;
  cellBorderPrimary?: ColorKey;
  cellBorderSecondary?: ColorKey;
  hapticFeedback?: boolean;
  analytics?: AnalyticsPair;
}

const DEFAULT_CELLS: Grid = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
  ['.', '0', '‹'],
];

export default function Keypad(props: KeypadProps) {
  const {
    onPress,
    cells = DEFAULT_CELLS,
    rowHeight = 62.5,
    backgroundColor = 'backgroundPrimary',
    contentColor = 'contentPrimary',
    contentColorPressed = 'contentTertiary',
    cellBorderPrimary = 'borderPrimary',
    cellBorderSecondary = 'backgroundPrimary',
    hapticFeedback,
    analytics,
    testID,
    ...rest
  } = props;
  const press = useCallback(
    (label: string) => {
      if (hapticFeedback) triggerImpactMediumHaptic();
      onPress(label.replace('‹', '<'));
    },
    [hapticFeedback, onPress],
  );
  const touchesOf = useKeyTouches(press);
  const look = { backgroundColor, contentColor, contentColorPressed };
  return (
    <Box width="100%" testID={testID} {...rest}>
      {cells.map((labels, row) => (
        <Box key={labels.join('')} flexDirection="row" height={rowHeight}>
          {labels.map((label, column) => (
            <KeypadCell
              key={label}
              {...look}
              label={label}
              {...touchesOf(label)}
              borderVertical={getBorderVerticalGradient(cells, row, column)}
              borderHorizontal={getBorderHorizontalGradient(cells, row, column)}
              borderPrimary={cellBorderPrimary}
              borderSecondary={cellBorderSecondary}
              analytics={analytics}
              testID={`${testID}-${label}`}
            />
          ))}
        </Box>
      ))}
    </Box>
  );
}

/**
 * Quick typing overlaps: a finger comes down before the last one is up. A press belongs to one
 * finger at a time and would lose keys, so touches are followed by themselves: a key counts when
 * its finger is lifted from it or the next one comes down, and not when the finger has slid off.
 * Presses without a touch count as they come.
 */
function useKeyTouches(press: (label: string) => void) {
  const waiting = useRef<string>(undefined);
  const touched = useRef(new Set<string>());
  const count = () => {
    const label = waiting.current;
    waiting.current = undefined;
    if (label) press(label);
  };
  const forget = (label: string) => {
    waiting.current = undefined;
    touched.current.delete(label);
  };
  return (label: string) => ({
    onTouchStart: () => {
      count();
      waiting.current = label;
      touched.current.add(label);
    },
    onTouchEnd: (event: GestureResponderEvent) => {
      if (waiting.current !== label) return;
      if (isOnKey(event)) count();
      else forget(label);
    },
    onTouchCancel: () => forget(label),
    onPress: () => {
      if (!touched.current.delete(label)) press(label);
    },
  });
}

/** A touch belongs to the key that it began on, wherever it ends. */
function isOnKey({ currentTarget, nativeEvent }: GestureResponderEvent): boolean {
  const [touch] = nativeEvent.changedTouches;
  const key = (currentTarget as unknown as Element).getBoundingClientRect();
  return (
    touch !== undefined &&
    touch.pageX >= key.left &&
    touch.pageX <= key.right &&
    touch.pageY >= key.top &&
    touch.pageY <= key.bottom
  );
}
