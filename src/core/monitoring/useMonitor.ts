import { useEffect } from 'react';
import { fetchUnseen } from '@/core/navigation/fetchUnseen';
import { datadog, readSampleRate, setDatadog } from './monitoring';

/** For those who aren't followed, which needs none of the service's code. */
const NOBODY = { startView() {}, addTiming() {}, addError() {} };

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
  if (sampleRate === 0) return setDatadog(NOBODY);
  const { openDatadog } = await fetchUnseen(() => import('@/platform/openDatadog'));
  if (openDatadog) setDatadog(openDatadog({ ...service, sampleRate }));
}
