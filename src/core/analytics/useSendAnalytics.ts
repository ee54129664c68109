import { useEffect } from 'react';
import { fetchUnseen } from '@/core/navigation/fetchUnseen';
import { segmentService, setSegment } from './segmentClient';

let isAsked = false;

/** Fetches what sends the calls, in builds that have a key for it. */
export function useSendAnalytics() {
  useEffect(() => {
    if (!segmentService.key || isAsked) return;
    isAsked = true;
    void connect();
  }, []);
}

async function connect() {
  const { openSegment } = await fetchUnseen(() => import('@/platform/openSegment'));
  setSegment(await openSegment(segmentService));
}
