import { DigitsEntry } from '@/components/codeEntry/DigitsEntry';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { useSignInNavigation } from '../useSignInNavigation';
import type { useCodeForm } from './useCodeForm';
import '@/components/codeEntry/strings';
import './strings';

interface Props {
  form: ReturnType<typeof useCodeForm>;
  onResendPress: () => void;
}

/** The boxes for a one-time code, and the way to a new one. */
export function CodeForm({ form, onResendPress }: Props) {
  const { input, isSubmitting, lockedAccountModal, retry } = form;
  const { uiProduct } = useGetProduct();
  return (
    <>
      <DigitsEntry
        input={input}
        isSubmitting={isSubmitting}
        lockedAccountModal={lockedAccountModal}
        product={uiProduct}
        tooltip={templateTs1('passwordlessCodeDidNotReceiveButton')}
        tooltipLink={templateTs1(
          retry ? 'passwordlessCodeRetryButton' : 'passwordlessCodeResendButton',
        )}
        onTooltipLinkPress={retry ?? onResendPress}
        testID="passwordless-input"
      />
      <UnassociatedUserModal {...form.unassociatedUserModal} />
    </>
  );
}

interface UnassociatedUserModalProps {
  isUnassociatedPhoneNumber?: boolean;
  isVisible: boolean;
  closeModal: () => void;
}

/** Offers the other way in to whoever has no account under this phone number or e-mail. */
function UnassociatedUserModal(props: UnassociatedUserModalProps) {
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
