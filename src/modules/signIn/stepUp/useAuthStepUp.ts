import { useContext } from 'react';
import { AuthStepUpContext } from './AuthStepUpContext';

/** For screens whose requests are taken only shortly after the passcode was entered. */
export function useAuthStepUp() {
  const stepUp = useContext(AuthStepUpContext);
  if (!stepUp) throw new Error('useAuthStepUp must be used within the AuthStepUpProvider.');
  return stepUp;
}
