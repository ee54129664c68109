import { useContext, useEffect, useLayoutEffect, useState } from 'react';
import type { DialogLayerProps } from './dialogLayerProps';
import { Modal } from './Modal';
import { PageCoverContext } from './overlayHost';
import { useBackPress } from './useBackPress';

/** A shaded layer for a dialog: the screen reader and the back button know nothing but it. */
export function DialogLayer(props: DialogLayerProps) {
  const { visible, onRequestClose, variant = 'translucent', skipExitingAnimation = false } = props;
  const coverPage = useContext(PageCoverContext);
  useBackPress(visible, onRequestClose);
  useEffect(() => {
    if (visible) return coverPage();
  }, [visible, coverPage]);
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
      testID={props.testID}
    >
      {props.children}
    </Modal>
  );
}
