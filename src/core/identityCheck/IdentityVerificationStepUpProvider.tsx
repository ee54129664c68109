import { NavigationContext } from '@react-navigation/native';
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
import { type Page, usePageLayers } from '@/core/navigation/usePageLayers';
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
  callWithStepUp: <Reply>(call: CallWithStepUp<Reply>, page?: Page) => Promise<void>;
  /** Ends what is asked over a page that is gone; the request stays refused. */
  leavePage: (page: Page) => void;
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
  const { addLayer, removeLayersOf, drawLayers } = usePageLayers<StepUp>();
  const [service] = useState<IdentityVerificationStepUp>(() => ({
    setProductType,
    callWithStepUp: (call, page) => createCallWithStepUp(addLayer(page))(call),
    leavePage: removeLayersOf,
  }));
  return (
    <IdentityVerificationStepUpContext value={service}>
      {children}
      {drawLayers(({ Flow, props }, isOpen) => (
        <Flow {...props} productType={productType} isVisible={isOpen} />
      ))}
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
  const { setProductType, leavePage } = stepUp;
  useEffect(() => setProductType(productType), [setProductType, productType]);
  const page = useContext(NavigationContext);
  useEffect(() => () => leavePage(page), [leavePage, page]);
  const callWithStepUp = <Reply,>(call: CallWithStepUp<Reply>) => stepUp.callWithStepUp(call, page);
  return { ...stepUp, callWithStepUp };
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

  return <Reply,>(call: CallWithStepUp<Reply>) => send(call);
}
