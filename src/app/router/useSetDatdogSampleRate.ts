import { useEffect } from 'react';
import { useJsonFlag } from '@/core/flags/jsonFlags';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';

const SAMPLE_RATE_KEY = 'DATADOG_RUM_SAMPLE_RATE';

/** Keeps the share of sessions to monitor for the next start, which comes before the flags. */
export function useSetDatdogSampleRate() {
  const sampleRate = useJsonFlag('datadog-rum-session-sample-rate');
  const text = sampleRate ? JSON.stringify(sampleRate) : undefined;
  useEffect(() => {
    if (text) void setItemInAsyncStorage(SAMPLE_RATE_KEY, text);
  }, [text]);
}
