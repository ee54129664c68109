import { useEffect } from 'react';
import { DdRum } from '@/core/monitoring/DdRum';

/** Tells monitoring when the start of the app has come to the calling component. */
export function useTrackStartupEvent(taskName: string) {
  useEffect(() => DdRum.addTiming(`StartupTask_${taskName}`), [taskName]);
}
