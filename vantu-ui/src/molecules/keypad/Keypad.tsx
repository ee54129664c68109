import { useCallback } from 'react';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { Box, type BoxProps } from '../../atoms/Box';
import { triggerImpactMediumHaptic } from '../../haptics/haptics';
import type { ColorKey } from '../../theme/colors';
import { KeypadCell } from './KeypadCell';
import {
  type Grid,
  getBorderHorizontalGradient,
  getBorderVerticalGradient,
} from './keypadDividers';
import { useKeyTouches } from './useKeyTouches';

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
