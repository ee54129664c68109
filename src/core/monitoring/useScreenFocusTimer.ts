import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { DdRum } from './monitoring';

/** Tells monitoring how long the screen took to show, each time it gains focus. */
export function useScreenFocusTimer(screenName = 'UNDEFINED') {
  const isDisabled = useBooleanFlag('disable-screen-focus-loading-time-metrics');
  const isFirstFocus = useRef(true);

  useFocusEffect(
    useCallback(() => {
      if (isDisabled) return;
      // After the work that the focus itself causes in this frame.
      const timer = setTimeout(() => {
        const prefix = isFirstFocus.current ? 'FocusTimerFirstRender' : 'FocusTimer';
        isFirstFocus.current = false;
        DdRum.addTiming(`${prefix}_${screenName}`);
      }, 0);
      return () => clearTimeout(timer);
    }, [isDisabled, screenName]),
  );
}
