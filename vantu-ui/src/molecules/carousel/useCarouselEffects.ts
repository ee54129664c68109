import { useCallback, useEffect } from 'react';
import {
  type AnalyticsPair,
  type AnalyticsProperties,
  useTrack,
} from '../../analytics/AnalyticsContext';
import type { CarouselScrollViewRef } from './carouselProps';

const NOT_TRACKED: AnalyticsPair = [''];

interface EffectsOptions {
  data: readonly unknown[];
  analytics?: AnalyticsPair;
  onIndexChange?: (index: number) => void;
  selectedIndex: number;
  setSelectedIndex: (index: number) => void;
  setParentScrollViewRef?: (ref: CarouselScrollViewRef) => void;
  setParentSelectedIndex?: (index: number) => void;
  scrollViewRef: CarouselScrollViewRef;
  /** Tells which item stands at a place of a looping carousel's strip. */
  getOriginalIndex?: (displayIndex: number) => number;
}

/** What follows when a carousel comes to rest or its items change. */
export function useCarouselEffects(options: EffectsOptions) {
  const {
    data,
    analytics = NOT_TRACKED,
    onIndexChange,
    getOriginalIndex,
    scrollViewRef,
    selectedIndex,
    setSelectedIndex,
    setParentScrollViewRef,
    setParentSelectedIndex,
  } = options;
  const trackSwipe = useSwipeTrack(analytics);
  const lastIndex = data.length - 1;

  useEffect(() => {
    setParentScrollViewRef?.(scrollViewRef);
  }, [setParentScrollViewRef, scrollViewRef]);

  useEffect(() => {
    setParentSelectedIndex?.(selectedIndex);
  }, [setParentSelectedIndex, selectedIndex]);

  useEffect(() => {
    if (selectedIndex > lastIndex) setSelectedIndex(lastIndex);
    else if (selectedIndex < 0 && lastIndex >= 0) setSelectedIndex(0);
  }, [selectedIndex, setSelectedIndex, lastIndex]);

  const setFinalIndex = useCallback(
    (index: number, isAuto: boolean) => {
      const dataIndex = getOriginalIndex?.(index) ?? index;
      const item = data[dataIndex] as { analytics?: AnalyticsPair } | undefined;
      trackSwipe(dataIndex, item?.analytics?.[0], item?.analytics?.[1], isAuto);
      setSelectedIndex(dataIndex);
      onIndexChange?.(dataIndex);
    },
    [data, getOriginalIndex, trackSwipe, setSelectedIndex, onIndexChange],
  );
  return { setFinalIndex };
}

function useSwipeTrack([name, properties]: AnalyticsPair) {
  const track = useTrack();
  return useCallback(
    (index: number, itemName?: string, itemProperties?: AnalyticsProperties, isAuto = false) => {
      if (!name) return;
      track(`${name}: Swiped`, {
        ...properties,
        ...itemProperties,
        ItemIndex: index,
        ItemName: itemName,
        AutoSwipe: isAuto,
      });
    },
    [track, name, properties],
  );
}
