import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const CHECK_MS = 50;

/** Browsers wait a little before they draw a strip left between two items to one of them. */
const CHECKS_BETWEEN_ITEMS = 8;

interface ScrollHandlersOptions {
  itemOffsets: readonly number[];
  findIndex: (offset: number) => number;
  /** Where the carousel rests until it moves to another item. */
  currentIndex: number;
  setFinalIndex: (index: number, isAuto: boolean) => void;
}

interface CarouselMotion {
  offset: number;
  /** The strip can't be scrolled any further. */
  isAtEnd: boolean;
  /** Where the carousel was told to go. */
  target?: number;
}

interface Motion extends CarouselMotion {
  isHeld: boolean;
  isAuto: boolean;
  /** A finger that only rested on the carousel moved nothing. */
  hasMoved: boolean;
}

const AT_REST: Motion = {
  offset: 0,
  isAtEnd: false,
  isHeld: false,
  isAuto: false,
  hasMoved: false,
};

/** Follows a carousel's strip and tells on which item it comes to rest. */
export function useCarouselScrollHandlers(options: ScrollHandlersOptions) {
  const { itemOffsets, findIndex, currentIndex, setFinalIndex } = options;
  const motion = useRef(AT_REST);
  const [isMoving, setIsMoving] = useState(false);

  const note = useCallback((change: Partial<Motion>) => {
    motion.current = { ...motion.current, ...change };
    setIsMoving(true);
  }, []);

  const comeToRest = useEffectEvent((hasStopped: boolean) => {
    const { offset, isAuto, hasMoved } = motion.current;
    const place = getRestingIndex(motion.current, itemOffsets);
    if (place === undefined && !hasStopped) return;
    const index = place ?? findIndex(offset);
    motion.current = { ...motion.current, isAuto: false, hasMoved: false, target: undefined };
    setIsMoving(false);
    if (hasMoved && index !== currentIndex && index >= 0) setFinalIndex(index, isAuto);
  });

  useEffect(() => {
    if (!isMoving) return;
    let lastOffset = Number.NaN;
    let stillChecks = 0;
    const timer = setInterval(() => {
      const { offset, isHeld } = motion.current;
      stillChecks = offset === lastOffset && !isHeld ? stillChecks + 1 : 0;
      lastOffset = offset;
      if (stillChecks > 0) comeToRest(stillChecks > CHECKS_BETWEEN_ITEMS);
    }, CHECK_MS);
    return () => clearInterval(timer);
  }, [isMoving]);

  /** Notes a move that the carousel is told to make. */
  const startMove = useCallback(
    (target: number, isAuto: boolean) => note({ target, isAuto, hasMoved: true }),
    [note],
  );
  const hold = useCallback(() => note({ isHeld: true, isAuto: false, target: undefined }), [note]);
  const letGo = useCallback(() => note({ isHeld: false }), [note]);

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const offset = contentOffset.x;
    if (Math.abs(offset - motion.current.offset) < 1) return;
    const isAtEnd = offset > 0 && offset + layoutMeasurement.width > contentSize.width - 1;
    note({ offset, isAtEnd, hasMoved: true });
  };

  const scrollHandlers = {
    onScroll: handleScroll,
    onTouchStart: hold,
    onScrollBeginDrag: hold,
    onTouchEnd: letGo,
    onTouchCancel: letGo,
    onScrollEndDrag: letGo,
  };
  return { isMoving, startMove, hold, letGo, scrollHandlers };
}

/** Browsers round where they scroll to. */
const TOLERANCE = 1.5;

/** The item a carousel stands on, or nothing while it is between two. */
function getRestingIndex(motion: CarouselMotion, itemOffsets: readonly number[]) {
  const { offset, isAtEnd, target } = motion;
  const isAt = (start = Number.NaN) => Math.abs(start - offset) < TOLERANCE;
  // The last items may all be in sight before their starts reach the carousel's edge.
  const isInReach = (start = 0) => isAtEnd && start > offset;
  if (target !== undefined && (isAt(itemOffsets[target]) || isInReach(itemOffsets[target]))) {
    return target;
  }
  const index = isAtEnd ? itemOffsets.length - 1 : itemOffsets.findIndex(isAt);
  return index < 0 ? undefined : index;
}
