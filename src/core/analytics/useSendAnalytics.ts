import { useEffect } from 'react';
import { fetchAhead } from 'vantu-ui/utils/fetchAhead';
import { retryAsync } from '@/core/time/retryAsync';
import { FIVE_SEC_IN_MS } from '@/core/time/timeConstants';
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
  const { openSegment } = await retryAsync({
    fn: () => fetchAhead(() => import('@/platform/openSegment')),
    maxRetryCount: Number.POSITIVE_INFINITY,
    delayInMs: FIVE_SEC_IN_MS,
  });
  setSegment(await openSegment(segmentService));
}
