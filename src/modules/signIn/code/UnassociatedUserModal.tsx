import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useSignInNavigation } from '../useSignInNavigation';
import './strings';

interface Props {
  isUnassociatedPhoneNumber?: boolean;
  isVisible: boolean;
  closeModal: () => void;
  /** Opens an account under the phone number, which is proven already. */
  onJoinPress?: () => void;
}

/** Offers the other ways on to whoever has no account under this phone number or e-mail. */
export function UnassociatedUserModal(props: Props) {
  const { isUnassociatedPhoneNumber = true, isVisible, closeModal, onJoinPress } = props;
  // The code is spent, so there is nothing to come back to.
  const { replace } = useSignInNavigation();
  const texts = isUnassociatedPhoneNumber
    ? {
        header: templateTs1('unassociatedPhoneModalHeader'),
        subheader: templateTs1('unassociatedPhoneModalSubheader'),
        primaryButton: templateTs1('unassociatedPhoneModalButton'),
      }
    : {
        header: templateTs1('unassociatedEmailModalHeader'),
        subheader: templateTs1('unassociatedEmailModalSubheader'),
        primaryButton: templateTs1('unassociatedEmailModalButton'),
      };

  const goTheOtherWay = () => {
    if (isUnassociatedPhoneNumber) replace('StartEmailPasswordless');
    else replace('StartPhonePasswordless', { phoneNumber: '' });
    closeModal();
  };
  const join = onJoinPress && {
    secondaryButton: templateTs1('unassociatedPhoneModalJoinButton'),
    onSecondaryPress: () => {
      closeModal();
      onJoinPress();
    },
    tertiaryButton: templateTs1('cancel'),
    onTertiaryPress: closeModal,
  };

  return (
    <SpeedBumpModal
      {...texts}
      isVisible={isVisible}
      onPrimaryPress={goTheOtherWay}
      secondaryButton={templateTs1('cancel')}
      onSecondaryPress={closeModal}
      {...join}
      testID="unassociated-user"
    />
  );
}
