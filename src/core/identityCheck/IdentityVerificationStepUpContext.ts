import { createContext } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';

export interface CallWithStepUp<Reply> {
  /** Sends the decision as `stepup_decision_id`, when there is one. */
  request: (decisionId?: string) => Promise<Reply>;
  onSuccess: (reply: Reply) => void;
  /** The customer closed the step-up; the request wasn't accepted. */
  onExit: () => void;
  /** Any other end, a cancelled identity check among them. */
  onError: (error: unknown) => void;
}

export interface IdentityVerificationStepUp {
  /** Whose colours the step-up takes. */
  setProductType: (productType: ProductName) => void;
  /**
   * Sends a request, and once more when the risk service wants the customer's identity verified
   * first. It resolves when the request is answered or that is asked of the customer.
   */
  callWithStepUp: <Reply>(call: CallWithStepUp<Reply>) => Promise<void>;
}

export const IdentityVerificationStepUpContext = createContext<
  IdentityVerificationStepUp | undefined
>(undefined);
