import { useContext } from 'react';
import { SessionManagerContext } from './SessionManagerContext';

export function useSessionManager() {
  const manager = useContext(SessionManagerContext);
  if (!manager) {
    throw new Error(
      'SessionManagerContext cannot be accessed outside of SessionManagerProvider scope',
    );
  }
  return manager;
}
