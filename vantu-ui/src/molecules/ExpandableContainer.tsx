/*
 * Animates its height between 0 and the measured height of its children. The content is positioned
 * absolutely, so `onLayout` reports its full height even while the clipping container is shorter,
 * and that height times `openness` gives the container's height.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useGlide } from '../motion/useGlide';

interface ExpandableContainerProps {
  isVisible: boolean;
  children: ReactNode;
}

const DURATION_MS = 200;
const MOVE = { durationMs: DURATION_MS, drivesSize: true };

/** Opens to the height of what it holds, and closes over it. */
export function ExpandableContainer({ isVisible, children }: ExpandableContainerProps) {
  const [contentHeight, setContentHeight] = useState(0);
  const [isClosed, setClosed] = useState(!isVisible);
  const openness = useGlide(isVisible ? 1 : 0, MOVE);
  // Closing keeps the children mounted for the 200 ms of the movement. Reopening in between clears
  // the timer, so the content isn't dropped.
  useEffect(() => {
    const timer = setTimeout(() => setClosed(!isVisible), isVisible ? 0 : DURATION_MS);
    return () => clearTimeout(timer);
  }, [isVisible]);
  return (
    <Animated.View
      style={[styles.container, { height: Animated.multiply(openness, contentHeight) }]}
      aria-hidden={!isVisible}
    >
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
      >
        {isVisible || !isClosed ? children : null}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
