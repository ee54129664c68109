import { type ComponentType, startTransition, useEffect, useState } from 'react';
import { afterFirstScreen } from '@/core/navigation/firstScreen';
import { type LoadableScreen, loadableScreen } from '@/core/navigation/lazyScreen';
import { retryAsync } from '@/core/time/retryAsync';
import { FIVE_SEC_IN_MS } from '@/core/time/timeConstants';

/** A part of the app that the first screen can do without. */
export function lateComponent<Name extends string>(
  load: () => Promise<Record<Name, ComponentType<object>>>,
  name: Name,
) {
  const component = loadableScreen(async () => (await load())[name]);
  return Object.assign(() => <Late component={component} />, { preload: component.load });
}

function Late({ component }: { component: LoadableScreen<object> }) {
  const Component = useLateComponent(component);
  return Component ? <Component /> : null;
}

/** A component whose code is fetched once the first screen can be used, and until it is there. */
export function useLateComponent<Props extends object>(late: LoadableScreen<Props>) {
  const [component, setComponent] = useState(() => late.component);
  useEffect(() => {
    let isWanted = true;
    void afterFirstScreen()
      .then(() =>
        retryAsync({
          fn: async () => (isWanted ? late.load() : undefined),
          maxRetryCount: Number.POSITIVE_INFINITY,
          delayInMs: FIVE_SEC_IN_MS,
        }),
      )
      .then((loaded) => isWanted && startTransition(() => setComponent(() => loaded)));
    return () => {
      isWanted = false;
    };
  }, [late]);
  return component;
}
