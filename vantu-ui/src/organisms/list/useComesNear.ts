import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollViewInstance, ViewInstance } from 'react-native';

interface ComesNearOptions {
  /** Absent while nobody wants to know. */
  onNear?: () => void;
  scrollView: RefObject<ScrollViewInstance | null>;
  /** How far away is near, as a share of what is in sight. */
  distance: number;
  /** With another length the end is another one, even if it never left. */
  listLength: number;
}

/** Calls back when the view with the returned reference, the end of a list, comes near. */
export function useComesNear({ onNear, scrollView, distance, listLength }: ComesNearOptions) {
  const view = useRef<ViewInstance>(null);
  const lastLength = useRef<number>(undefined);
  const isWanted = Boolean(onNear);
  const tell = useEffectEvent(() => onNear?.());

  useEffect(() => {
    const element = view.current as unknown as Element | null;
    if (!isWanted || !element) return;
    const observer = new IntersectionObserver(
      ([entry]) => {
        const isKnown = lastLength.current === listLength;
        lastLength.current = entry?.isIntersecting ? listLength : undefined;
        if (entry?.isIntersecting && !isKnown) tell();
      },
      {
        root: (scrollView.current?.getScrollableNode() as unknown as Element) ?? null,
        rootMargin: `0px 0px ${distance * 100}% 0px`,
      },
    );
    observer.observe(element);
    return () => observer.disconnect();
  }, [isWanted, scrollView, distance, listLength]);

  return view;
}
