import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { type HostInstance, useWindowDimensions } from 'react-native';
import type { Measurements } from './popoverTypes';

/**
 * Tells where on the page an element is, and again whenever that or the window changes: what comes
 * in above it, scrolling and turning the phone all move it.
 */
export function useWatchedPlace(
  element: RefObject<HostInstance | null>,
  isWatched: boolean,
  onPlace: (place: Measurements | undefined) => void,
) {
  const window = useWindowDimensions();
  const last = useRef('');
  const tell = useEffectEvent((place?: Measurements) => {
    const now = JSON.stringify([place, window]);
    if (now === last.current) return;
    last.current = now;
    onPlace(place);
  });

  useEffect(() => {
    if (!isWatched) return;
    let isOver = false;
    let frame = 0;
    const look = () => {
      if (!element.current) {
        tell();
        return;
      }
      element.current.measure((_x, _y, width, height, x, y) => {
        if (isOver) return;
        tell({ x, y, width, height });
        frame = requestAnimationFrame(look);
      });
    };
    last.current = '';
    look();
    return () => {
      isOver = true;
      cancelAnimationFrame(frame);
    };
  }, [element, isWatched]);
}
