import { useContext } from 'react';
import { PasscodeSignInManagerContext } from './PasscodeSignInManagerContext';

export function usePasscodeSignInManager() {
  const manager = useContext(PasscodeSignInManagerContext);
  if (!manager) {
    throw new Error(
      'usePasscodeSignInManager cannot be accessed outside of PasscodeSignInManagerProvider scope',
    );
  }
  return manager;
}
