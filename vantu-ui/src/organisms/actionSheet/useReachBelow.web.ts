import { useEffect, useEffectEvent } from 'react';

/** The wheel and the Tab key can't draw up what a half-open sheet hides, so they open it whole. */
export function useReachBelow(openWhole: () => void): void {
  const open = useEffectEvent((event: Event) => {
    const isOtherKey = event instanceof KeyboardEvent && event.key !== 'Tab';
    if (!isOtherKey) openWhole();
  });
  useEffect(() => {
    const listener = (event: Event) => open(event);
    document.addEventListener('wheel', listener, { passive: true });
    document.addEventListener('keydown', listener, true);
    return () => {
      document.removeEventListener('wheel', listener);
      document.removeEventListener('keydown', listener, true);
    };
  }, []);
}
