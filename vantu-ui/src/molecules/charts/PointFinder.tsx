import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { triggerImpactLightHaptic } from '../../haptics/triggerHaptic';
import type { DatedValue } from './timeSeries';

/** Where the line lies on its surface, and between which values. */
export interface Plot {
  /** Free room on both sides, and above and below. */
  left: number;
  top: number;
  lowest: number;
  highest: number;
}

/** The band above the line that tells the time of the point. */
export const LABEL_HEIGHT = 24;

const LABEL_WIDTH = 136;
const DOT = 12;

/** A finger that moves at once scrolls the page. */
const HOLD_MS = 300;

interface PointFinderProps<Point> {
  data: readonly Point[];
  plot: Plot;
  width: number;
  height: number;
  formatDate: (date: Date) => string;
  onPointSelected: (point: Point | undefined) => void;
  testID?: string;
}

/** Follows a finger that has rested on a line, and marks the point that is nearest to it. */
export function PointFinder<Point extends DatedValue>(props: PointFinderProps<Point>) {
  const { data, plot, width, height, onPointSelected, testID, formatDate } = props;
  const [index, setIndex] = useState<number>();
  const touchedAt = useRef(0);
  const last = data.length - 1;
  const room = width - 2 * plot.left;

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const share = (nativeEvent.locationX - plot.left) / room;
    const nearest = Math.min(last, Math.max(0, Math.round(share * last)));
    if (nearest === index || last < 1) return;
    setIndex(nearest);
    onPointSelected(data[nearest]);
  };
  const leave = () => {
    setIndex(undefined);
    onPointSelected(undefined);
  };

  const point = index === undefined ? undefined : data[index];
  const x = plot.left + ((index ?? 0) / Math.max(1, last)) * room;
  const rise = ((point?.value ?? 0) - plot.lowest) / (plot.highest - plot.lowest);
  return (
    <View
      style={StyleSheet.absoluteFill}
      onTouchStart={() => {
        touchedAt.current = Date.now();
      }}
      onMoveShouldSetResponder={() => Date.now() - touchedAt.current >= HOLD_MS}
      onResponderGrant={(event) => {
        triggerImpactLightHaptic();
        follow(event);
      }}
      onResponderMove={follow}
      onResponderTerminationRequest={() => false}
      onResponderRelease={leave}
      onResponderTerminate={leave}
      testID={testID}
    >
      {point ? (
        <View style={StyleSheet.absoluteFill} pointerEvents="none">
          <Box
            position="absolute"
            top={0}
            bottom={0}
            left={x}
            width={1}
            backgroundColor="contentTertiary"
          />
          <Box
            position="absolute"
            left={x - DOT / 2}
            top={plot.top + (1 - rise) * (height - 2 * plot.top) - DOT / 2}
            width={DOT}
            height={DOT}
            borderRadius={DOT / 2}
            backgroundColor="contentPrimary"
          />
          <Box
            position="absolute"
            top={-LABEL_HEIGHT}
            left={Math.min(width - LABEL_WIDTH, Math.max(0, x - LABEL_WIDTH / 2))}
            width={LABEL_WIDTH}
          >
            <Text variant="title-xs-medium" color="contentSecondary" textAlign="center">
              {formatDate(point.date)}
            </Text>
          </Box>
        </View>
      ) : null}
    </View>
  );
}
