import { useRef } from 'react';

/**
 * Quick typing overlaps: a finger comes down before the last one is up. A press belongs to one
 * finger at a time and would lose keys, so touches are followed by themselves: a key counts when
 * its finger leaves it or the next one comes down. Presses without a touch count as they come.
 */
export function useKeyTouches(press: (label: string) => void) {
  const waiting = useRef<string>(undefined);
  const touched = useRef(new Set<string>());
  const count = () => {
    const label = waiting.current;
    waiting.current = undefined;
    if (label) press(label);
  };
  return (label: string) => ({
    onTouchStart: () => {
      count();
      waiting.current = label;
      touched.current.add(label);
    },
    onTouchEnd: () => {
      if (waiting.current === label) count();
    },
    onTouchCancel: () => {
      waiting.current = undefined;
    },
    onPress: () => {
      if (!touched.current.delete(label)) press(label);
    },
  });
}
