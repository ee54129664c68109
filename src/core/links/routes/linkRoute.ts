import type { getStateFromPath } from '@react-navigation/native';

export type LinkRoute = NonNullable<ReturnType<typeof getStateFromPath>>;

/** A page of signing in, from which the way back leads to the welcome screen. */
export const signInRoute = (name: string, params?: object): LinkRoute => ({
  routes: [{ name: 'Auth', state: { index: 1, routes: [{ name: 'Welcome' }, { name, params }] } }],
});
