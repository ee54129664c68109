/*
 * Asks for confirmation before a virtual card is deleted, and locks its buttons while that goes
 * on. The work and the way back belong to useDeleteVirtualCard.
 */
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useDeleteVirtualCard } from './useDeleteVirtualCard';
import './strings';

interface VirtualCardDeleteModalProps {
  /**
   * Id of the card that is terminated on confirmation.
   */
  pocketVirtualCardId: string;
  /** Of the savings whose card it is; absent for the checking pocket's. */
  savingsName?: string;
  isVisible: boolean;
  /**
   * Called by the cancel button alone. After a failed deletion the modal stays open and its
   * buttons work again, so the customer can retry or cancel.
   */
  onClosePress: () => void;
}

export function VirtualCardDeleteModal(props: VirtualCardDeleteModalProps) {
  const { pocketVirtualCardId, savingsName, isVisible, onClosePress } = props;
  // isDeleting stays true after success, so neither button can be used again while the screen is
  // closing.
  const { deleteCard, isDeleting } = useDeleteVirtualCard(pocketVirtualCardId, savingsName);
  useLoader({ isLoading: isDeleting, variant: 'transparent' });
  return (
    <SpeedBumpModal
      isVisible={isVisible}
      header={templateTs1('deleteVirtualCardModalHeader')}
      subheader={templateTs1('deleteVirtualCardModalSubheader')}
      product="Cash"
      primaryButton={templateTs1('deleteVirtualCardConfirmButton')}
      onPrimaryPress={deleteCard}
      isLoading={isDeleting}
      secondaryButton={templateTs1('cancel')}
      secondaryButtonDisabled={isDeleting}
      onSecondaryPress={onClosePress}
      testID="delete-virtual-card"
    />
  );
}
