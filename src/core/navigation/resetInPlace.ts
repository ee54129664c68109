import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/**
 * A navigator stays the same one when it is reset. With a new key, which a plain reset gives it, a browser's history
 * would keep the pages from before, and Back would lead into what the customer has finished, such as a payment.
 */
export const resetInPlace = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Pick<Router<State, Action>, 'getStateForAction'> => ({
  getStateForAction(state, action, options) {
    const next = original.getStateForAction(state, action, options);
    if (!next || next.stale === false) return next;
    return { ...original.getRehydratedState(next, options), key: state.key };
  },
});
