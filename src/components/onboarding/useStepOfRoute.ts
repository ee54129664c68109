import { useNavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';

/** In milliseconds. The bars move once the next page has come to rest. */
const TIMEOUT_DURATION = 250;

type Options = {
  /** At which step each route stands; counted from 0. */
  steps: Partial<Record<string, number>>;
  /** The step last shown. Pages that are no step leave it as it is. */
  stored: number | undefined;
  store: (step: number) => void;
};

/** How far a flow has come, by the page that is open. */
export function useStepOfRoute({ steps, stored, store }: Options): number {
  const route = useNavigationState(({ routes, index }) => routes[index]?.name ?? '');
  const step = steps[route];
  const latestStore = useLatestRef(store);

  useEffect(() => {
    if (step === undefined || stored === step) return;
    const timer = setTimeout(() => latestStore.current(step), TIMEOUT_DURATION);
    return () => clearTimeout(timer);
  }, [stored, step, latestStore]);

  return stored ?? step ?? 0;
}
