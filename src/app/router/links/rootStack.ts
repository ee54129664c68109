import type { NavigationState } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { navigationRef } from '@/core/navigation/navigationRef';

export type RootStackName = 'App' | 'Auth' | 'PasscodeReturn';

/** What a root stack shows, once it is mounted with all its screens. */
export function findRootStack(name: RootStackName): NavigationState | undefined {
  if (!navigationRef.isReady()) return undefined;
  const state = navigationRef
    .getRootState()
    ?.routes.findLast((route) => route.name === name)?.state;
  return state && 'routeNames' in state ? (state as NavigationState) : undefined;
}

const STACKS: RootStackName[] = ['App', 'Auth', 'PasscodeReturn'];

const findName = () => STACKS.find((name) => findRootStack(name) !== undefined);

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange);

/** The root stack that can be led into just now. */
export const useRootStackName = () => useSyncExternalStore(subscribe, findName);
