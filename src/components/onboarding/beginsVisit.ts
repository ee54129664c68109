import type { HeaderRendererProps } from '@/core/header/navigationHeader';
import { isIframe } from '@/platform/os';

type Stack = HeaderRendererProps['navigation'];

/**
 * Whether nothing but the app's own welcome page lies below the first page of a stack, as in a partner's page:
 * there the app begins with the application.
 */
export function beginsVisit(navigation: Stack): boolean {
  if (!isIframe()) return false;
  const { key } = navigation.getState();
  const stack = navigation.getParent<Stack>();
  if (!stack) return true;
  const { routes, index } = stack.getState();
  const place = routes.findIndex(({ state }) => state?.key === key);
  // A stack that has only just opened isn't noted yet.
  const below = routes[(place < 0 ? index : place) - 1];
  return below ? below.name === 'Welcome' : beginsVisit(stack);
}
