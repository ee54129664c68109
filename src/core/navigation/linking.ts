import { getPathFromState, type LinkingOptions } from '@react-navigation/native';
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
  // In a partner's page the address stays as the partner gave it. Elsewhere it names the screen alone:
  // tokens and phone numbers don't belong into a browser's history.
  getPathFromState: (state) => (isWeb() ? '/' : getPathFromState(state).replace(/\?.*/, '')),
};
