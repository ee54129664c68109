import { createContext, useContext } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';

export interface StepUpRequest {
  /** Says for what the passcode is needed. */
  title?: string;
  product?: ProductName;
  /** The session may now do what needed the passcode. */
  onComplete: () => void;
  onExit: () => void;
}

interface AuthStepUp {
  /** Gives a function for whoever has no more use for the answer. */
  showStepUpModal: (request: StepUpRequest) => () => void;
}

export const AuthStepUpContext = createContext<AuthStepUp | undefined>(undefined);

/** For screens whose requests are taken only shortly after the passcode was entered. */
export function useAuthStepUp() {
  const stepUp = useContext(AuthStepUpContext);
  if (!stepUp) throw new Error('useAuthStepUp must be used within the AuthStepUpProvider.');
  return stepUp;
}
