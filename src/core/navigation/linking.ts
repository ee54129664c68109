import {
  getPathFromState,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { isWeb } from '@/platform/os';

/**
 * A browser's way back and forth. Links take a road of their own (`followLink`), the same on phones and in
 * browsers, since most wait for a sign-in or for data, and their handlers load after the first screen.
 */
export const linking: LinkingOptions<ReactNavigation.RootParamList> = {
  prefixes: [],
  getInitialURL: () => null,
  subscribe: () => () => {},
  getStateFromPath: () => undefined,
  // To customers the address says no more than how far they have come. Whoever plays a phone reads in it which
  // screen shows, but not for whom: tokens and phone numbers don't belong into a browser's history.
  getPathFromState: (state) =>
    isWeb() ? nameSteps(countSteps(state)) : getPathFromState(state).replace(/\?.*/, ''),
};

type State = NavigationState | PartialState<NavigationState>;

/**
 * The navigator looks for the page that it goes back to by its address. Under one address for all it would find the
 * page before, and the browser's Back would lead into what the customer has finished, such as a payment.
 */
const nameSteps = (steps: number) => (steps > 0 ? `/?${steps}` : '/');

function countSteps({ index, routes, history }: State): number {
  // Tabs note those that were open; of a stack all pages up to the last were.
  const visited = history
    ? routes.filter(({ key }) => (history as { key?: string }[]).some((step) => step.key === key))
    : routes.slice(0, (index ?? routes.length - 1) + 1);
  return visited.reduce(
    (steps, { state }) => steps + (state ? countSteps(state) : 0),
    visited.length - 1,
  );
}
