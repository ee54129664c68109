/*
 * Sends a request and, when it is refused for want of a verified identity, shows the step-up,
 * whose success sends it again with the decision's id. A second such refusal asks again, with the
 * new id. Each end hides the step-up before the caller hears of it.
 */
import type { ComponentType } from 'react';
import { isIdentityStepUpApiError } from '@/core/api/errors/apiErrorPredicates';
import type {
  CallWithStepUp,
  IdentityVerificationStepUp,
} from './IdentityVerificationStepUpContext';
import type { StepUpFlowProps } from './StepUpFlow';

export type StepUp = {
  Flow: ComponentType<StepUpFlowProps>;
  props: Omit<StepUpFlowProps, 'productType' | 'isVisible'>;
};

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
      // The `catch` is for a step-up that can't be loaded or shown.
      return askToVerify(call, error.data.decision_id, fail).catch(fail);
    }
    // Outside the `try`, so an error from `onSuccess` isn't taken for a failed request.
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
