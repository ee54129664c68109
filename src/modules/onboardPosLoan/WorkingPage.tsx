import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoaderOnFocus } from '@/core/loader/useLoader';

/** A page on which the app works and the shopper waits; `task` leads on, also when it fails. */
export function WorkingPage({ task }: { task: () => Promise<unknown> }) {
  useLoaderOnFocus({ variant: 'opaque', iconColor: 'productLoansPrimary' });
  const runAlone = useOneAtATime();
  // Whoever asks to leave and then stays comes back while it still runs.
  const run = useLatestRef(() => runAlone(task));
  useFocusEffect(useCallback(() => run.current(), [run]));
  return null;
}
