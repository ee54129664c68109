import type { ComponentType } from 'react';
import { type LoadableScreen, loadableScreen } from '@/core/navigation/lazyScreen';
import { useLateComponent } from './useLateComponent';

function Late({ component }: { component: LoadableScreen<object> }) {
  const Component = useLateComponent(component);
  return Component ? <Component /> : null;
}

/** A part of the app that the first screen can do without. */
export function lateComponent(load: () => Promise<ComponentType<object>>) {
  const component = loadableScreen(load);
  return () => <Late component={component} />;
}
