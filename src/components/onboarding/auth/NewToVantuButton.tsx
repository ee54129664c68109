/*
 * Offers a newcomer a way to free a phone number that is tied to an existing account. The button
 * shows only when the account is old enough and a first name is known, because its texts address
 * the holder by name. Pressing it merely opens a question; the request starts when that is
 * confirmed, and its outcome reaches the parent through the callbacks.
 */
import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { useModal } from '@/core/hooks/useModal';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  DISSOCIATION_MINIMUM_ACCOUNT_AGE,
  useAccountAge,
  useDisassociatePhoneNumber,
  useGetNames,
} from '@/domain/onboarding/signUp/accountOfPhone';
import './strings';

interface Props {
  product: ProductName;
  /** The phone number is free for whoever has proven it. */
  onDisassociateSuccess: () => unknown;
  /**
   * Runs in addition to the general error modal, not in its place.
   */
  onDisassociateError?: () => unknown;
}

/** For someone new whose phone number was someone else's, while an account may still be in use. */
export function NewToVantuButton(props: Props) {
  const { product, onDisassociateSuccess, onDisassociateError } = props;
  const dispatch = useAppDispatch();
  const { accountAge } = useAccountAge();
  const { preferredName, fullLegalName } = useGetNames();
  const question = useModal();
  const { disassociatePhoneNumber, isLoading } = useDisassociatePhoneNumber({
    onSuccess: onDisassociateSuccess,
    onError() {
      onDisassociateError?.();
      dispatch(showErrorModal());
    },
  });
  // An empty preferred name counts as missing, too. "Evie Adams" as the legal name then gives
  // "Evie".
  const firstName = preferredName || fullLegalName?.split(' ')[0];
  // An account exactly at the minimum age still gets no button. This return has to stay below the
  // hooks, which must run on each render.
  if (accountAge <= DISSOCIATION_MINIMUM_ACCOUNT_AGE || !firstName) return null;
  return (
    <>
      <Button
        variant="tertiary"
        color={getProductButtonColor(product)}
        loading={isLoading}
        analytics={['ExistingAccountDisassociateButton']}
        onPress={question.open}
        testID="existing-account-disassociate"
      >
        {templateTs1('onboardingExistingAccountDisassociateButton', { firstName })}
      </Button>
      <SpeedBumpModal
        isVisible={question.isVisible}
        product={product}
        header={templateTs1('onboardingDisassociateHeader', { firstName })}
        subheader={templateTs1('onboardingDisassociateSubheader', { firstName })}
        primaryButton={templateTs1('onboardingDisassociateButton')}
        onPrimaryPress={() => {
          // Closed first, so that the button behind it can show the loading state. The promise
          // isn't awaited, as success and failure arrive through the hook's callbacks.
          question.close();
          void disassociatePhoneNumber();
        }}
        secondaryButton={templateTs1('cancel')}
        onSecondaryPress={question.close}
        testID="existing-account-disassociate"
      />
    </>
  );
}
