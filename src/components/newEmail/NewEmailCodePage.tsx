import type { ComponentProps } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { EmailCodePage } from '@/components/codeEntry/EmailCodePage';
import { useCodeForm } from '@/components/codeEntry/useCodeForm';
import {
  isAuthStepUpPasscodeApiError,
  isEnrollmentConstraintViolationError,
  isRiskProfileManagementApiError,
} from '@/core/api/apiErrorPredicates';
import { explainFailure } from '@/core/api/explainFailure';
import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import { AUTH0_EMAIL_REALM } from '@/core/auth/endpoints';
import {
  IDV_ERROR_MESSAGES,
  IDVCancelledError,
  isIDVCancelledError,
  isIDVPollingMaxError,
} from '@/core/identityCheck/idvErrors';
import { useAuthStepUp } from '@/core/signIn/useAuthStepUp';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useAuthenticationCommandStartEmailOwnershipMutation,
  useAuthenticationCommandVerifyEmailOwnershipMutation,
} from '@/domain/authUser/authUserCommands';
import { useStepUpContactUpdate } from '@/domain/authUser/changeContact';
import './strings';

interface Props
  extends Pick<
    ComponentProps<typeof EmailCodePage>,
    'title' | 'footer' | 'backgroundColor' | 'testID'
  > {
  /** The code has gone there. */
  email: string;
  product: ProductName;
  onVerified: () => unknown;
  /** Another account has the address. */
  onTaken: () => unknown;
  onFailure: (error: unknown) => void;
  /** The change is refused for good. Without it a dialog says so. */
  onDenied?: () => void;
}

/** Proves by a code that an address is the customer's, and makes it the one of their account. */
export function NewEmailCodePage(props: Props) {
  const { email, product, onVerified, onTaken, onFailure, onDenied, ...page } = props;
  const dispatch = useAppDispatch();
  const [startOwnership] = useAuthenticationCommandStartEmailOwnershipMutation();
  const [verifyOwnership] = useAuthenticationCommandVerifyEmailOwnershipMutation();
  const changeEmail = useChangeEmail(email, product);
  const form = useCodeForm({
    loginType: AUTH0_EMAIL_REALM,
    redeem: (otp) => verifyOwnership({ email, otp }).unwrap().catch(tellIfTaken),
    async goOn(proof) {
      const end = proof && (await changeEmail(proof.ownership_token).catch(tellIfTaken));
      await (end ? onVerified() : onTaken());
      return end ? undefined : 'more';
    },
    onGoOnFailed(error) {
      if (isIDVCancelledError(error)) return;
      onFailure(error);
      if (onDenied && isDenied(error)) return onDenied();
      dispatch(showErrorModal(explain(error)));
    },
  });
  return (
    <EmailCodePage
      {...page}
      form={form}
      product={product}
      subtitle={templateTs1('newEmailCodeHelp')}
      resend={() => startOwnership({ email }).unwrap()}
    />
  );
}

const isDenied = (error: unknown) =>
  isRiskProfileManagementApiError(error) || isIDVPollingMaxError(error);

/** Gives nothing where the address belongs to another account. */
function tellIfTaken(error: unknown): undefined {
  if (!isEnrollmentConstraintViolationError(error)) throw error;
}

/** Gives a function that ends once the account has the address, with all that the change asks for on the way. */
function useChangeEmail(email: string, product: ProductName) {
  const update = useStepUpContactUpdate(product);
  const { showStepUpModal } = useAuthStepUp();
  const cancelled = () => new IDVCancelledError(IDV_ERROR_MESSAGES.USER_CANCELED, '');

  const change = (ownershipToken: string) =>
    new Promise<true>((resolve, reject) => {
      update({
        verificationType: 'EMAIL',
        contact: email,
        ownershipToken,
        onSuccess: () => resolve(true),
        onExit: () => reject(cancelled()),
        onError: reject,
      }).catch(reject);
    });
  const askForPasscode = () =>
    new Promise<void>((resolve, reject) => {
      showStepUpModal({ product, onComplete: resolve, onExit: () => reject(cancelled()) });
    });
  return (ownershipToken: string) =>
    change(ownershipToken).catch(async (error) => {
      if (!isAuthStepUpPasscodeApiError(error)) throw error;
      await askForPasscode();
      return change(ownershipToken);
    });
}

function explain(error: unknown) {
  if (isNotSent(error)) return explainFailure(error);
  const end = isReplyLost(error) ? 'newEmailUnconfirmed' : 'newEmailRefused';
  return {
    headerText: templateTs1(`${end}Header`),
    subheaderText: templateTs1(`${end}Text`),
  };
}
