import { GenericLastFourVerificationForm } from '@/components/codeEntry/GenericLastFourVerificationForm';
import { LockedAccountModal } from '@/core/dialogs/LockedAccountModal';
import { baseLogger } from '@/core/logger/baseLogger';
import type { Session } from '@/core/session/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { useRouteByUserStatus } from '../useRouteByUserStatus';
import { useTaxIdSignIn } from './useTaxIdSignIn';
import './strings';

const onboardingLogger = baseLogger.extend('Onboarding');
const existingAccountLogger = baseLogger.extend('ExistingAccount');

export const VerifyTaxIdScreen = () => (
  <ExistingAccountVerifySSNBase
    title={templateTs1('verifyTaxIdTitle')}
    subtitle={templateTs1('verifyTaxIdSubtitle')}
    onSignedIn={useRouteByUserStatus({ logger: onboardingLogger, done: 'tax id verified' })}
  />
);

/** For whoever signs up with a phone number or e-mail that has an account without a passcode. */
export const ExistingAccountVerifySSNScreen = () => (
  <ExistingAccountVerifySSNBase
    title={templateTs1('existingAccountVerifyTaxIdTitle')}
    subtitle={templateTs1('existingAccountVerifyTaxIdSubtitle')}
    onSignedIn={useRouteByUserStatus({ logger: existingAccountLogger, done: 'tax id verified' })}
  />
);

interface Props {
  title: string;
  subtitle: string;
  onSignedIn: (session: Session) => Promise<void>;
}

function ExistingAccountVerifySSNBase({ title, subtitle, onSignedIn }: Props) {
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
