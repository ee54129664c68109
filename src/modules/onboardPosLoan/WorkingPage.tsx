import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useLoaderOnFocus } from '@/core/loader/useLoader';

/** A page on which the app works and the shopper waits; `task` leads on, also when it fails. */
export function WorkingPage({ task }: { task: () => Promise<unknown> }) {
  const latest = useLatestRef(task);
  useLoaderOnFocus({ variant: 'opaque', iconColor: 'productLoansPrimary' });
  useFocusEffect(useCallback(() => void latest.current(), [latest]));
  return null;
}
