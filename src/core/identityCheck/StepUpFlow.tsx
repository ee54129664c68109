import { useState } from 'react';
import { useIsScreenFocused } from 'vantu-ui/hooks/useIsScreenFocused';
import { DialogLayer } from 'vantu-ui/overlay/DialogLayer';
import { getProductColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { StepUpScreen } from './StepUpScreen';
import { useStartIDVFlow } from './startPersona';
import type { StepUpRun } from './useStepUpRun';
import './strings';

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

export interface IDVStepUpModalProps extends StepUpRun {
  visible: boolean;
  /** Covers everything with the loader, in the colour of the product. */
  loading: boolean;
  productType: ProductName;
  onClose: () => void;
}

/** Lies over the app while an action waits for the customer's identity to be verified. */
export function IDVStepUpModal(props: IDVStepUpModalProps) {
  const { visible, loading, productType, onClose, ...stepUp } = props;
  const [visit, setVisit] = useState(0);
  const isPageShown = useIsScreenFocused();
  useLoader({
    isLoading: visible && loading && isPageShown,
    variant: 'opaque',
    iconColor: getProductColor({ product: productType, variant: 'Primary' }).themeColorKey,
  });
  // A new visit takes the place of the one before, whose wait for a decision ends with it.
  const close = () => {
    setVisit(visit + 1);
    onClose();
  };
  return (
    <DialogLayer
      visible={visible}
      variant="opaque"
      onRequestClose={close}
      accessibilityLabel={templateTs1('identityVerificationStepUpTitle')}
      testID="idv-step-up-modal"
    >
      <StepUpScreen
        key={`${stepUp.decisionId} ${visit}`}
        {...stepUp}
        loading={loading}
        onClose={close}
      />
    </DialogLayer>
  );
}
