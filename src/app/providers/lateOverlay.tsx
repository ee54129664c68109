import type { ComponentType } from 'react';
import { type LoadableScreen, loadableScreen } from '@/core/navigation/loadableScreen';
import { useLateComponent } from './useLateComponent';

function LateOverlay({ overlay }: { overlay: LoadableScreen<object> }) {
  const Overlay = useLateComponent(overlay);
  return Overlay ? <Overlay /> : null;
}

/** Something drawn over the screens that the first one can do without. */
export function lateOverlay(load: () => Promise<ComponentType<object>>) {
  const overlay = loadableScreen(load);
  return () => <LateOverlay overlay={overlay} />;
}
