import { useContext, useState } from 'react';
import { prefersReducedMotion } from '../motion/prefersReducedMotion';
import { BrowserLayer } from './BrowserLayer';
import { DialogsWaitContext } from './DialogsWaitContext';
import type { DialogLayerProps } from './dialogLayerProps';
import { ModalLayers } from './ModalLayers';
import { useLayerState } from './useLayerState';

/** In a browser a dialog is a modal of the page. */
export function DialogLayer(props: DialogLayerProps) {
  const { onRequestClose, accessibilityLabel, testID, children } = props;
  const { variant = 'translucent', skipExitingAnimation = false } = props;
  const isWaiting = useContext(DialogsWaitContext);
  // Taken from the page when it has faded out: of two dialogs the later one then lies on top.
  const [isPresent, setIsPresent] = useState(props.visible && !isWaiting);
  const visible = props.visible && (isPresent || !isWaiting);
  const state = useLayerState(visible);
  const leavesAtOnce = skipExitingAnimation && !visible;
  if (visible && !isPresent) setIsPresent(true);
  if (!visible && !isPresent) return null;
  return (
    <BrowserLayer
      visible={visible}
      state={state}
      animationType={leavesAtOnce || prefersReducedMotion() ? 'none' : 'fade'}
      onRequestClose={onRequestClose}
      onDismiss={() => setIsPresent(false)}
      aria-label={accessibilityLabel}
      testID={testID}
    >
      <ModalLayers variant={variant} centerContent testID={testID}>
        {children}
      </ModalLayers>
    </BrowserLayer>
  );
}
