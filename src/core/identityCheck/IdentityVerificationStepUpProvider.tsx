import {
  type ComponentType,
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useState,
} from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { isIdentityStepUpApiError } from '@/core/api/apiErrorPredicates';
import type { StepUpFlowProps } from './StepUpFlow';

export interface CallWithStepUp<Reply> {
  /** Sends the decision as `stepup_decision_id`, when there is one. */
  request: (decisionId?: string) => Promise<Reply>;
  onSuccess: (reply: Reply) => void;
  /** The customer closed the step-up; the request wasn't accepted. */
  onExit: () => void;
  /** Any other end, a cancelled identity check among them. */
  onError: (error: unknown) => void;
}

interface IdentityVerificationStepUp {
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

export type StepUp = {
  Flow: ComponentType<StepUpFlowProps>;
  props: Omit<StepUpFlowProps, 'productType' | 'isVisible'>;
};

/** Sends the requests of screens, and has the customer's identity verified when one needs it. */
export function IdentityVerificationStepUpProvider({ children }: PropsWithChildren) {
  const [productType, setProductType] = useState<ProductName>('Brand');
  // Kept while it fades out.
  const [stepUp, setStepUp] = useState<StepUp>();
  const [isVisible, setIsVisible] = useState(false);
  const [service] = useState(() => ({
    setProductType,
    callWithStepUp: createCallWithStepUp({
      show(next) {
        setStepUp(next);
        setIsVisible(true);
      },
      hide: () => setIsVisible(false),
    }),
  }));
  return (
    <IdentityVerificationStepUpContext value={service}>
      {children}
      {stepUp && <stepUp.Flow {...stepUp.props} productType={productType} isVisible={isVisible} />}
    </IdentityVerificationStepUpContext>
  );
}

/** For screens whose requests may need the customer's identity verified first. */
export function useIdentityVerificationStepUp(productType: ProductName) {
  const stepUp = useContext(IdentityVerificationStepUpContext);
  if (!stepUp) {
    throw new Error(
      'useIdentityVerificationStepUp must be used within the IdentityVerificationStepUpProvider.',
    );
  }
  const { setProductType } = stepUp;
  useEffect(() => setProductType(productType), [setProductType, productType]);
  return stepUp;
}

interface StepUpPlace {
  show: (stepUp: StepUp) => void;
  hide: () => void;
}

export function createCallWithStepUp({ show, hide }: StepUpPlace) {
  async function send<Reply>(call: CallWithStepUp<Reply>, decisionId?: string): Promise<void> {
    const fail = (error: unknown) => {
      hide();
      call.onError(error);
    };
    let reply: Reply;
    try {
      reply = await call.request(decisionId);
    } catch (error) {
      if (!isIdentityStepUpApiError(error)) return fail(error);
      return askToVerify(call, error.data.decision_id, fail).catch(fail);
    }
    hide();
    call.onSuccess(reply);
  }

  async function askToVerify<Reply>(
    call: CallWithStepUp<Reply>,
    decisionId: string,
    onError: (error: unknown) => void,
  ) {
    const { StepUpFlow } = await import('./StepUpFlow');
    const close = () => {
      hide();
      call.onExit();
    };
    const onVerified = () => send(call, decisionId);
    show({ Flow: StepUpFlow, props: { decisionId, onVerified, onClose: close, onError } });
  }

  const callWithStepUp: IdentityVerificationStepUp['callWithStepUp'] = (call) => send(call);
  return callWithStepUp;
}
