import { createContext, useContext } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';

export interface Success {
  product?: ProductName;
  /** Runs when the check mark leaves. */
  onComplete?: () => void;
}

/** Shows a check mark over the whole app for a moment. */
export const SuccessModalContext = createContext<{ show: (success?: Success) => void }>({
  show: () => {},
});

export const useSuccessModal = () => useContext(SuccessModalContext);
