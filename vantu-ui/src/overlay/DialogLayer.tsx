import { useContext, useEffect, useLayoutEffect, useState } from 'react';
import { useIsScreenFocused } from '../hooks/useIsScreenFocused';
import type { DialogLayerProps } from './dialogLayerProps';
import { Modal } from './Modal';
import { PageCoverContext } from './overlayHost';
import { useBackPress } from './useBackPress';

/** A shaded layer for a dialog: the screen reader and the back button know nothing but it. */
export function DialogLayer(props: DialogLayerProps) {
  const { visible, onRequestClose, variant = 'translucent', skipExitingAnimation = false } = props;
  const coverPage = useContext(PageCoverContext);
  const isAside = !useIsScreenFocused() && visible;
  const isOpen = visible && !isAside;
  useBackPress(isOpen, onRequestClose);
  useEffect(() => {
    if (isOpen) return coverPage();
  }, [isOpen, coverPage]);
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
      zIndex={props.zIndex}
      isAside={isAside}
      testID={props.testID}
    >
      {props.children}
    </Modal>
  );
}
