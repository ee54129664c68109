/*
 * Shows a form for the last four digits and signs the customer in with them. The form hands
 * lastFour to verify from useTaxIdSignIn, whose errorText comes back to the form and is reset
 * through clearError. A locked account is reported in a dialog beside the form, driven by the same
 * hook.
 */
import type { ComponentProps } from 'react';
import { LockedAccountModal } from '@/core/dialogs/LockedAccountModal';
import type { Session } from '@/core/session/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { GenericLastFourVerificationForm } from '../GenericLastFourVerificationForm';
import { useTaxIdSignIn } from './useTaxIdSignIn';
import './strings';

type Form = ComponentProps<typeof GenericLastFourVerificationForm>;
type FormProp =
  | 'backgroundColor'
  | 'buttonAnalytics'
  | 'footer'
  | 'product'
  | 'testID'
  | 'titleTestID'
  | 'inputTestID'
  | 'buttonTestID';

interface Props extends Partial<Pick<Form, FormProp>> {
  title: string;
  subtitle: string;
  onSignedIn: (session: Session) => Promise<unknown>;
  /** For the log, when the digits prove nothing. */
  noteFailure?: (error: unknown) => void;
}

/** The last four digits of the tax id, from a customer whose account has no passcode. */
export function VerifyTaxIdPage(props: Props) {
  // What stays in form are the optional overrides. They are spread after defaults such as testID
  // and buttonAnalytics, so a caller's value wins.
  const { title, subtitle, onSignedIn, noteFailure, ...form } = props;
  const { verify, errorText, clearError, lockedAccountModal } = useTaxIdSignIn(
    onSignedIn,
    noteFailure,
  );
  const { uiProduct } = useGetProduct();
  // The caller's product comes first, then the one from onboarding. It is passed after the spread,
  // since an undefined product in form would otherwise hide the fallback.
  const product = form.product ?? uiProduct;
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
        testID="verify-tax-id"
        {...form}
        product={product}
      />
      <LockedAccountModal
        {...lockedAccountModal}
        primaryButtonAnalytics={['LockedAccountModalPrimaryButton']}
        secondaryButtonAnalytics={['LockedAccountModalCloseButton']}
        product={product}
      />
    </>
  );
}
