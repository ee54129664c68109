import { useContext, useEffect } from 'react';
import type { DialogLayerProps } from './dialogLayerProps';
import { Modal } from './Modal';
import { PageCoverContext } from './PageCoverContext';
import { useHardwareBack } from './useHardwareBack';

/** A shaded layer for a dialog: the screen reader and the back button know nothing but it. */
export function DialogLayer({ onRequestClose, accessibilityLabel, ...modal }: DialogLayerProps) {
  const coverPage = useContext(PageCoverContext);
  useHardwareBack(modal.visible, onRequestClose);
  useEffect(() => {
    if (modal.visible) return coverPage();
  }, [modal.visible, coverPage]);
  return <Modal {...modal} variant="translucent" centerContent presentationType="FADE" />;
}
