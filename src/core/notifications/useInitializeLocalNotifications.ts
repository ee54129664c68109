import { getActionFromState, getStateFromPath } from '@react-navigation/native';
import { useEffect } from 'react';
import { useBooleanFlag } from '@/core/flags/useBooleanFlag';
import { useUserManager } from '@/core/managers/useUserManager';
import { linking } from '@/core/navigation/linking';
import { navigationRef } from '@/core/navigation/navigationRef';
import { initializeLocalNotifications } from './initializeLocalNotifications';

function openLink(path: string) {
  const state = getStateFromPath(path, linking.config);
  const action = state && getActionFromState(state, linking.config);
  if (!action) throw new Error('The link leads to no screen');
  navigationRef.dispatch(action);
}

/** Notifications work while a customer is in the app with all that signing in asks of them. */
export function useInitializeLocalNotifications() {
  const isOn = useBooleanFlag('local-notifications-enabled') === true;
  const { isBootstrapped } = useUserManager();
  useEffect(() => {
    if (isOn && isBootstrapped) return initializeLocalNotifications(openLink);
  }, [isOn, isBootstrapped]);
}
