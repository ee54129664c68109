import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { SpacingKey } from '../theme/spacing';
import { useDesignTheme } from '../theme/useDesignTheme';
import { ONE_SEC_IN_MS } from '../utils/timing';

/** Phones and browsers round each length by itself, so that their sum may miss the end by up to a point. */
const ROUNDING = 1;

export type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

interface EndReachedOptions {
  onEndReached: () => void;
  /** How long the end then counts as reached, in milliseconds. */
  throttle?: number;
  /** Room at the end of the content that needn't be in sight. */
  bottomPadding?: SpacingKey;
}

/** Calls back when the content's end comes into sight; absent while it waits to do so again. */
export function useScrollLayoutOnEndReached(options: EndReachedOptions): ScrollHandler | undefined {
  const { onEndReached, throttle = ONE_SEC_IN_MS, bottomPadding = 'none' } = options;
  const { spacing } = useDesignTheme();
  const [isArmed, setIsArmed] = useState(true);
  // Several events may come in before the next render takes the handler away.
  const hasReached = useRef(false);

  useEffect(() => {
    if (isArmed) return;
    const timer = setTimeout(() => {
      hasReached.current = false;
      setIsArmed(true);
    }, throttle);
    return () => clearTimeout(timer);
  }, [isArmed, throttle]);

  const handleScroll: ScrollHandler = ({ nativeEvent }) => {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    const visible = layoutMeasurement.height + contentOffset.y;
    const end = contentSize.height - spacing[bottomPadding];
    if (hasReached.current || visible <= end - ROUNDING) return;
    hasReached.current = true;
    setIsArmed(false);
    onEndReached();
  };
  return isArmed ? handleScroll : undefined;
}
