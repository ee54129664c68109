/*
 * Asks for the last four digits of a tax ID and signs the customer in with them, under a title and
 * subtitle that the caller sets. One call of `useTaxIdSignIn` supplies `verify`, the error text
 * and its reset, and the locked-account props, so the form and the modal tell of the same attempt.
 */
import { GenericLastFourVerificationForm } from '@/components/codeEntry/GenericLastFourVerificationForm';
import { LockedAccountModal } from '@/core/dialogs/LockedAccountModal';
import type { Session } from '@/core/session/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '../hooks/useGetProduct';
import './strings';
import { useTaxIdSignIn } from './useTaxIdSignIn';

interface Props {
  title: string;
  subtitle: string;
  onSignedIn: (session: Session) => Promise<void>;
}

export function ExistingAccountVerifySSNBase({ title, subtitle, onSignedIn }: Props) {
  // `onSignedIn` goes into the hook and isn't called here, so this component doesn't know where
  // the customer is led next.
  const { verify, errorText, clearError, lockedAccountModal } = useTaxIdSignIn(onSignedIn);
  const { uiProduct } = useGetProduct();
  return (
    <>
      <GenericLastFourVerificationForm
        headerText={title}
        subHeaderText={subtitle}
        inputPlaceholderText={templateTs1('verifyTaxIdLabel')}
        buttonText={templateTs1('verifyTaxIdButton')}
        buttonAnalytics={['VerifyTaxIdButton']}
        onSubmit={({ lastFour }) => verify(lastFour)}
        apiErrorText={errorText}
        resetApiErrorText={clearError}
        product={uiProduct}
        testID="verify-tax-id"
      />
      <LockedAccountModal {...lockedAccountModal} product={uiProduct} />
    </>
  );
}
