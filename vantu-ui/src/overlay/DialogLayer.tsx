import { useLayoutEffect, useState } from 'react';
import type { DialogLayerProps } from './dialogLayerProps';
import { Modal } from './Modal';
import { useLayerState } from './useLayerState';
import { usePhoneLayer } from './usePhoneLayer';

/** A shaded layer for a dialog: the screen reader and the back button know nothing but it. */
export function DialogLayer(props: DialogLayerProps) {
  const {
    visible,
    onRequestClose,
    variant = 'translucent',
    skipExitingAnimation = false,
    zIndex,
    testID,
    children,
  } = props;
  const state = useLayerState(visible);
  const isCovered = usePhoneLayer(state, onRequestClose);
  // A layer that is to leave at once must have been drawn without a motion before it is taken away.
  const [wasVisible, setWasVisible] = useState(visible);
  useLayoutEffect(() => setWasVisible(visible), [visible]);
  const leavesAtOnce = skipExitingAnimation && !visible;
  return (
    <Modal
      visible={visible || (leavesAtOnce && wasVisible)}
      variant={variant}
      centerContent
      presentationType={leavesAtOnce ? undefined : 'FADE'}
      zIndex={zIndex}
      isAside={state === 'aside'}
      isCovered={isCovered}
      testID={testID}
    >
      {children}
    </Modal>
  );
}
