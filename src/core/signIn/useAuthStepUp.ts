import { NavigationContext } from '@react-navigation/native';
import { createContext, useCallback, useContext, useEffect, useRef } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { Page } from '@/core/navigation/usePageLayers';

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
  showStepUpModal: (request: StepUpRequest, page: Page) => () => void;
}

export const AuthStepUpContext = createContext<AuthStepUp | undefined>(undefined);

/** For screens whose requests are taken only shortly after the passcode was entered. */
export function useAuthStepUp() {
  const stepUp = useContext(AuthStepUpContext);
  if (!stepUp) throw new Error('useAuthStepUp must be used within the AuthStepUpProvider.');
  const page = useContext(NavigationContext);
  const takeBack = useRef<() => void>(undefined);
  // Nobody comes back to a question whose page is gone, and what waited for the answer stays undone.
  useEffect(() => () => takeBack.current?.(), []);
  const showStepUpModal = useCallback(
    (request: StepUpRequest) => {
      takeBack.current?.();
      takeBack.current = stepUp.showStepUpModal(request, page);
      return takeBack.current;
    },
    [stepUp, page],
  );
  return { showStepUpModal };
}
