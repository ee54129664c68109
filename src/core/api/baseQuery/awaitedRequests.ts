import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { RootState } from '@/core/store/rootReducer';
import { selectErrorModal } from '@/core/store/slices/appSelectors';
import { selectSessionExists } from '@/core/store/slices/sessionSlice';

type Request = Pick<BaseQueryApi, 'type' | 'startReason' | 'getState'>;

const selectModal = selectErrorModal();

/** For `askFrom`: the app reads by itself. */
export const NOBODY = 'nobody';
let asking: string | undefined;

/** Has the requests that begin meanwhile bear the screen that asks for them, by its route's key. */
export function askFrom<Result>(screen: string | undefined, ask: () => Result): Result {
  const before = asking;
  asking = screen;
  try {
    return ask();
  } finally {
    asking = before;
  }
}

/**
 * Called when a request begins; gives whether the customer still waits for its reply, and so must
 * hear of a failure. That is so for every command, unless the session ended with it, which the
 * customer is told instead, and for a read of a screen that a press has opened, while it is in view and
 * has nothing to show yet. What loads by itself, as at home, says in its own place that it
 * is missing. Reads under way while the customer was told of one failed for the same cause.
 */
export function watchRequest({ type, startReason, getState }: Request): () => boolean {
  if (type === 'mutation') {
    const isSignedIn = () => selectSessionExists(getState() as RootState);
    const wasSignedIn = isSignedIn();
    return () => !wasSignedIn || isSignedIn();
  }
  if (startReason !== 'initial') return () => false;
  const modalOf = () => selectModal(getState() as RootState);
  const screen = asking ?? openedScreens()[0];
  const modal = modalOf();
  return () =>
    screen !== undefined &&
    openedScreens().includes(screen) &&
    modal === modalOf() &&
    !modal.isVisible;
}

/** What the customer has opened over the place where they landed, with the screens in view within it. */
function openedScreens(): string[] {
  const opened: string[] = [];
  if (!navigationRef.isReady()) return opened;
  type Stage = ReturnType<typeof navigationRef.getRootState> | undefined;
  let stage: Stage = navigationRef.getRootState();
  while (stage) {
    const { type, index, routes } = stage;
    const route = routes[index];
    if (route && (opened.length > 0 || (type === 'stack' && index > 0))) opened.push(route.key);
    stage = route?.state as Stage;
  }
  return opened;
}
