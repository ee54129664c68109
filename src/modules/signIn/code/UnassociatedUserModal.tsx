import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useSignInNavigation } from '../hooks/useSignInNavigation';
import './strings';

interface Props {
  isUnassociatedPhoneNumber?: boolean;
  isVisible: boolean;
  closeModal: () => void;
}

/** Offers the other way in to whoever has no account under this phone number or e-mail. */
export function UnassociatedUserModal(props: Props) {
  const { isUnassociatedPhoneNumber = true, isVisible, closeModal } = props;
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

  return (
    <SpeedBumpModal
      {...texts}
      isVisible={isVisible}
      onPrimaryPress={goTheOtherWay}
      secondaryButton={templateTs1('cancel')}
      onSecondaryPress={closeModal}
      testID="unassociated-user"
    />
  );
}
