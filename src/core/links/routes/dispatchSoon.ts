import type { UnknownAction } from '@reduxjs/toolkit';
import { vantuStore } from '@/core/store/vantuStore';

/** The link that starts the app is read while the screens render, when the store mustn't change. */
export const dispatchSoon = (action: UnknownAction) =>
  queueMicrotask(() => vantuStore.store.dispatch(action));
