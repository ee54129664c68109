import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { resetInPlace } from './resetInPlace';

/**
 * For navigators whose screens hold further ones. Those follow each record of parameters only once, while buttons
 * hand over the same at every press: so whoever leads to a screen gives it a new one, whichever way they take.
 */
export const freshParams = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Pick<Router<State, Action>, 'getStateForAction'> => ({
  getStateForAction: (state, action, options) =>
    resetInPlace(original).getStateForAction(state, withFreshParams(action), options),
});

type Place = { key?: string; params?: Params };
type Params = { screen?: unknown; params?: Params };

function withFreshParams<Action extends NavigationAction>(action: Action): Action {
  const payload: (Place & { pop?: boolean; routes?: Place[] }) | undefined = action.payload;
  if (payload?.params) {
    return { ...action, payload: renew(payload, payload.pop || action.type === 'POP_TO') };
  }
  if (!payload?.routes) return action;
  // Screens that stay where they were don't open anew what they once led to.
  const routes = payload.routes.map((route) => (route.key ? route : renew(route)));
  return { ...action, payload: { ...payload, routes } };
}

const renew = (place: Place, isWayBack = false): Place =>
  place.params ? { ...place, params: copy(place.params, isWayBack) } : place;

/**
 * Goes as deep as the way to a screen does, and so does the way back: no second home opens over the first. What
 * that screen is told may be anything, and stays as it is.
 */
const copy = (params: Params, isWayBack: boolean): Params =>
  params.screen ? { ...renew(params, isWayBack), ...(isWayBack && { pop: true }) } : { ...params };
