import type { Session } from '@/core/session/types';
import { customerLeft } from '@/core/store/customerLeft';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { openApp } from './signIn';

/**
 * Goes on as another customer, with nothing left of the first one. All in one step, so that no screen
 * sees the app without a customer.
 */
export function openAppAsAnother(session: Session) {
  const { dispatch } = vantuStore.store;
  dispatch(customerLeft());
  dispatch(updateSession(session));
  openApp(session);
}
