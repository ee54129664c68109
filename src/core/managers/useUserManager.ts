import { useContext } from 'react';
import { UserManagerContext } from './UserManagerContext';

export function useUserManager() {
  const manager = useContext(UserManagerContext);
  if (!manager) {
    throw new Error('UserManagerContext cannot be accessed outside of UserManagerProvider scope');
  }
  return manager;
}
