import { useEffect, useEffectEvent } from 'react';
import type { CarouselScrollViewRef, MouseDragOptions } from './carouselProps';

const CLICK_PX = 5;
const SWIPE_PX = 40;

/** Lets a mouse draw the strip along, as a finger does; a browser only scrolls it by wheel. */
export function useMouseDrag({ scrollViewRef, isMoving, hold, release }: MouseDragOptions) {
  const handleHold = useEffectEvent(hold);
  const handleRelease = useEffectEvent(release);

  useEffect(() => {
    const strip = getStripElement(scrollViewRef);
    const listeners = new AbortController();
    const { signal } = listeners;
    let start: { x: number; scrollLeft: number } | undefined;
    let isDragging = false;

    strip.addEventListener(
      'pointerdown',
      ({ pointerType, button, clientX }) => {
        if (pointerType !== 'mouse' || button !== 0) return;
        start = { x: clientX, scrollLeft: strip.scrollLeft };
      },
      { signal },
    );
    window.addEventListener(
      'pointermove',
      ({ clientX }) => {
        if (!start) return;
        const moved = clientX - start.x;
        if (!isDragging && Math.abs(moved) > CLICK_PX) {
          isDragging = true;
          strip.style.scrollSnapType = 'none';
          handleHold();
        }
        if (isDragging) strip.scrollLeft = start.scrollLeft - moved;
      },
      { signal },
    );
    window.addEventListener(
      'pointerup',
      ({ clientX }) => {
        if (start && isDragging) {
          const moved = start.x - clientX;
          handleRelease(strip.scrollLeft, Math.abs(moved) > SWIPE_PX ? Math.sign(moved) : 0);
        }
        start = undefined;
        // The click that belongs to the drag comes before this.
        setTimeout(() => {
          isDragging = false;
        });
      },
      { signal },
    );
    // Whoever drags a picture or a link means the strip, and letting go of it presses nothing.
    strip.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
    strip.addEventListener(
      'click',
      (event) => {
        if (!isDragging) return;
        event.preventDefault();
        event.stopPropagation();
      },
      { signal, capture: true },
    );
    return () => listeners.abort();
  }, [scrollViewRef]);

  useEffect(() => {
    if (!isMoving) getStripElement(scrollViewRef).style.scrollSnapType = '';
  }, [scrollViewRef, isMoving]);
}

const getStripElement = (scrollViewRef: CarouselScrollViewRef) =>
  scrollViewRef.current?.getScrollableNode() as unknown as HTMLElement;
