import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { RootState } from '@/core/store/rootReducer';
import { selectErrorModal } from '@/core/store/slices/appSelectors';
import { selectSessionExists } from '@/core/store/slices/sessionSlice';

type Request = Pick<BaseQueryApi, 'type' | 'startReason' | 'getState'>;

const selectModal = selectErrorModal();

/**
 * Called when a request begins; gives whether the customer still waits for its reply, and so must
 * hear of a failure. That is so for every command, unless the session ended with it, which the
 * customer is told instead, and for a read where a press opened the screen in
 * view, which has nothing to show yet. What loads by itself, as at home, says in its own place that it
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
  const screen = openedScreen();
  const modal = modalOf();
  return () =>
    screen !== undefined && screen === openedScreen() && modal === modalOf() && !modal.isVisible;
}

/** What the customer has opened over the place where they landed. */
function openedScreen(): string | undefined {
  if (!navigationRef.isReady()) return undefined;
  type Stage = ReturnType<typeof navigationRef.getRootState> | undefined;
  let stage: Stage = navigationRef.getRootState();
  while (stage) {
    const { type, index, routes } = stage;
    if (type === 'stack' && index > 0) return routes[index]?.key;
    stage = routes[index]?.state as Stage;
  }
  return undefined;
}
