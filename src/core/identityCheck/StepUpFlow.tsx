import { useState } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { IDVStepUpModal } from './IDVStepUpModal';
import { useStartIDVFlow } from './useStartIDVFlow';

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
  const [startIDVFlow, { isLoading: isStarting }] = useStartIDVFlow();
  const [isSending, setIsSending] = useState(false);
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
