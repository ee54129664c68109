/*
 * Snaps with CSS scroll snapping, so it needs no item offsets. The scroll padding moves the snap
 * line in by the start padding, which keeps that room before a resting item.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import type { SnappingOptions } from './carouselProps';

/** The browser stops the strip where an item starts. */
export const getSnapping = ({ paddingStart, singleAdvance }: SnappingOptions) => ({
  strip: { style: [styles.strip, { scrollPaddingLeft: paddingStart } as ViewStyle] },
  itemStyle: [styles.item, singleAdvance && styles.stop],
});

/**
 * The casts let CSS-only properties pass as view styles.
 */
const styles = StyleSheet.create({
  strip: { scrollSnapType: 'x mandatory' } as ViewStyle,
  item: { scrollSnapAlign: 'start' } as ViewStyle,
  stop: { scrollSnapStop: 'always' } as ViewStyle,
});
