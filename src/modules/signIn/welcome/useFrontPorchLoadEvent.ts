import { useMemo } from 'react';
import { useLoadEvent } from '@/core/analytics/useLoadEvent';

/** Tells analytics which of the two presentations the customer was greeted with. */
export function useFrontPorchLoadEvent(isNewFrontDoorPresentationEnabled: boolean) {
  const Version = isNewFrontDoorPresentationEnabled ? 2 : 1;
  const loaded = useMemo(() => ({ status: 'loaded' as const, properties: { Version } }), [Version]);
  useLoadEvent('FrontPorchScreen', loaded);
}
