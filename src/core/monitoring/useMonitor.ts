import { useEffect } from 'react';
import { fetchAhead } from 'vantu-ui/utils/fetchAhead';
import { retryAsync } from '@/core/time/retryAsync';
import { FIVE_SEC_IN_MS } from '@/core/time/timeConstants';
import { datadog, readSampleRate, setDatadog } from './monitoring';

let isAsked = false;

/** Fetches what monitors the app, in builds that reach the service. */
export function useMonitor() {
  useEffect(() => {
    if (!datadog || isAsked) return;
    isAsked = true;
    void connect(datadog);
  }, []);
}

async function connect(service: NonNullable<typeof datadog>) {
  const sampleRate = await readSampleRate();
  const { openDatadog } = await retryAsync({
    fn: () => fetchAhead(() => import('@/platform/openDatadog')),
    maxRetryCount: Number.POSITIVE_INFINITY,
    delayInMs: FIVE_SEC_IN_MS,
  });
  if (openDatadog) setDatadog(openDatadog({ ...service, sampleRate }));
}
