import { createContext } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';

export interface StepUpRequest {
  /** Says for what the passcode is needed. */
  title?: string;
  product?: ProductName;
  /** The session may now do what needed the passcode. */
  onComplete: () => void;
  onExit: () => void;
}

export interface AuthStepUp {
  showStepUpModal: (request: StepUpRequest) => void;
}

export const AuthStepUpContext = createContext<AuthStepUp | undefined>(undefined);
