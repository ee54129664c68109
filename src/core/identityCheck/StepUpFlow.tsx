import { useState } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useStartIdentityVerificationMutation } from '@/core/risk/stepUpDecisions';
import { IDVStepUpModal } from './IDVStepUpModal';
import { startPersona } from './startPersona';

export interface StepUpFlowProps {
  isVisible: boolean;
  decisionId: string;
  productType: ProductName;
  /** Sends the request that waits for the step-up. */
  onVerified: () => Promise<void>;
  onClose: () => void;
  onError: (error: Error) => void;
}

/** Verifies the customer's identity for one decision, and stays until what waited for it is done. */
export function StepUpFlow({ isVisible, onVerified, ...modal }: StepUpFlowProps) {
  const [start, { isLoading: isStarting }] = useStartIdentityVerificationMutation();
  const [isSending, setIsSending] = useState(false);
  const startIDVFlow = async (decision_id: string) => {
    const reply = await start({ decision_id }).unwrap();
    await startPersona({
      inquiryID: reply.persona_inquiry_id,
      sessionToken: reply.persona_session_token,
    });
  };
  const send = () => {
    setIsSending(true);
    void onVerified().finally(() => setIsSending(false));
  };
  return (
    <IDVStepUpModal
      {...modal}
      visible={isVisible}
      loading={isStarting || isSending}
      startIDVFlow={startIDVFlow}
      onSuccess={send}
    />
  );
}
