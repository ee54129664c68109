import { useEffect, useState, useSyncExternalStore } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { Box, type BoxProps } from '../../atoms/Box';
import { useIsScreenFocused } from '../../hooks/useIsScreenFocused';

/** How high what toasts stand above is, of each such thing on show. */
const heights = new Map<object, number>();
const listeners = new Set<() => void>();

function subscribe(onChange: () => void) {
  listeners.add(onChange);
  return () => void listeners.delete(onChange);
}

const getHighest = () => Math.max(0, ...heights.values());

/** How far above the window's lower edge toasts begin. */
export const useHighestToastFloor = () => useSyncExternalStore(subscribe, getHighest);

/** Keeps toasts off what is so high at the lower edge of a screen, as long as the customer looks at that. */
export function useToastFloor(height: number) {
  const isFocused = useIsScreenFocused();
  useEffect(() => {
    if (!isFocused) return;
    const floor = {};
    const tell = () => {
      for (const listener of listeners) listener();
    };
    heights.set(floor, height);
    tell();
    return () => {
      heights.delete(floor);
      tell();
    };
  }, [isFocused, height]);
}

/** What stays in place at a screen's lower edge, mostly its button. */
export function ScreenFoot(props: BoxProps) {
  const [height, setHeight] = useState(0);
  useToastFloor(height);
  return <Box {...props} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} />;
}

/** Enough for a toast. */
const ROOM_ABOVE_CARD = 100;

/** Keeps toasts off a card in the middle of the window, and gives its `onLayout`. */
export function useToastsAboveCard() {
  const window = useWindowDimensions();
  const [height, setHeight] = useState(0);
  // One that fills the window is covered at its upper edge, where no buttons are.
  useToastFloor(Math.min((window.height + height) / 2, window.height - ROOM_ABOVE_CARD));
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
}
