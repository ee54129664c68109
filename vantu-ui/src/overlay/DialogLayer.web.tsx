import { useState } from 'react';
import { Modal } from 'react-native';
import { Box } from '../atoms/Box';
import { prefersReducedMotion } from '../motion/prefersReducedMotion';
import type { DialogLayerProps } from './dialogLayerProps';
import { ModalLayers } from './ModalLayers';
import { OWN_PRESSES } from './ownPresses';

/** The browser form keeps the focus inside and gives it back to the page afterwards. */
export function DialogLayer(props: DialogLayerProps) {
  const { visible, onRequestClose, accessibilityLabel, testID, children } = props;
  const { variant = 'translucent', skipExitingAnimation = false } = props;
  const leavesAtOnce = skipExitingAnimation && !visible;
  // Taken from the page when it has faded out: of two dialogs the later one then lies on top.
  const [isPresent, setIsPresent] = useState(visible);
  if (visible && !isPresent) setIsPresent(true);
  if (!visible && !isPresent) return null;
  return (
    <Modal
      visible={visible}
      transparent
      animationType={leavesAtOnce || prefersReducedMotion() ? 'none' : 'fade'}
      onRequestClose={onRequestClose}
      onDismiss={() => setIsPresent(false)}
      aria-label={accessibilityLabel}
      testID={testID}
    >
      <Box flex={1} {...OWN_PRESSES}>
        <ModalLayers variant={variant} centerContent testID={testID}>
          {children}
        </ModalLayers>
      </Box>
    </Modal>
  );
}
