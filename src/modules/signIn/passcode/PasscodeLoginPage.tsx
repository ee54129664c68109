/*
 * Draws a passcode page and sets it up for two cases: a plain login, and a sign-up that met an
 * existing account. The two screens differ in their texts and in the callback that receives the
 * session. The page itself joins two flows on one entry field, checking the typed passcode and
 * starting a reset from the tooltip link.
 */
import { useState } from 'react';
import { DigitsEntry } from '@/components/codeEntry/DigitsEntry';
import { SignInPage } from '@/components/codeEntry/SignInPage';
import { baseLogger } from '@/core/logger/baseLogger';
import type { Session } from '@/core/session/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { usePasscodeReset } from '../passcodeReset/usePasscodeReset';
import { useOpenAccount } from '../useOpenAccount';
import { useRouteByUserStatus } from '../useRouteByUserStatus';
import { useSignInNavigation } from '../useSignInNavigation';
import { usePasscodeLogin } from './usePasscodeLogin';
import './strings';
import '../strings';

interface Props {
  title: string;
  subtitle: string;
  /**
   * Gets the session after a successful login, and decides where the customer goes from there.
   */
  onSignedIn: (session: Session) => Promise<void>;
}

/** Asks for the passcode of the account that the code belongs to, or leads to a new one. */
export function PasscodeLoginPage({ title, subtitle, onSignedIn }: Props) {
  const { input, isSubmitting, lockedAccountModal } = usePasscodeLogin(onSignedIn);
  // Set by usePasscodeReset through the setter passed below. Together with isSubmitting it marks
  // the entry as busy, whichever of the two requests is running.
  const [isStartingReset, setIsLoading] = useState(false);
  const navigation = useSignInNavigation();
  const { startPasscodeReset } = usePasscodeReset({ navigation, setIsLoading });
  const { uiProduct } = useGetProduct();
  return (
    <SignInPage title={title} subtitle={subtitle}>
      <DigitsEntry
        input={input}
        isSubmitting={isSubmitting || isStartingReset}
        lockedAccountModal={lockedAccountModal}
        dotsAccessibilityLabel={templateTs1('passcodeInputAccessibilityLabel')}
        product={uiProduct}
        tooltip={templateTs1('passcodeForgotText')}
        tooltipLink={templateTs1('passcodeResetText')}
        onTooltipLinkPress={() => void startPasscodeReset()}
        testID="passcode-input"
      />
    </SignInPage>
  );
}

/**
 * The hook is called while the props are built, which is still during render and unconditional, so
 * the order of hooks stays the same.
 */
export const LoginWithPasscodeScreen = () => (
  <PasscodeLoginPage
    title={templateTs1('loginWithPasscodeTitle')}
    subtitle={templateTs1('loginWithPasscodeSubtitle')}
    onSignedIn={useOpenAccount()}
  />
);

/**
 * Gives the routing after this screen's login a log scope of its own.
 */
const logger = baseLogger.extend('ExistingAccount');

/** For whoever signs up with a phone number or e-mail that already has an account. */
export const ExistingAccountScreen = () => (
  <PasscodeLoginPage
    title={templateTs1('existingAccountTitle')}
    subtitle={templateTs1('existingAccountSubtitle')}
    onSignedIn={useRouteByUserStatus({ logger, done: 'passcode entered' })}
  />
);
