import type { PropsWithChildren } from 'react';
import { useDisableBackNavigation } from '@/core/navigation/useDisableBackNavigation';

interface Props {
  navigation: { getState: () => { routes: { key: string }[] } };
  route: { key: string };
  /** The flow can begin here. */
  isEntry: boolean;
}

/**
 * After a submit a page stands alone in the stack. What was sent can't be gone back to, not even by a
 * browser's own button, which would bring the older pages back.
 */
export function ScreenLayout({ navigation, route, isEntry, children }: PropsWithChildren<Props>) {
  const standsAlone = navigation.getState().routes[0]?.key === route.key && !isEntry;
  return (
    <>
      {/* It comes first, so that the passcode's own step back still works. */}
      {standsAlone ? <NoWayBack /> : null}
      {children}
    </>
  );
}

function NoWayBack() {
  useDisableBackNavigation();
  return null;
}
