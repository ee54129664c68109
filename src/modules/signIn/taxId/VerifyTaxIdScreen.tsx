import { useLayoutEffect } from 'react';
import { VerifyTaxIdPage } from '@/components/codeEntry/taxId/VerifyTaxIdPage';
import { supportChatHeaderRight } from '@/core/header/headerButtons';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRouteByUserStatus } from '../useRouteByUserStatus';
import { useSignInNavigation } from '../useSignInNavigation';

const onboardingLogger = baseLogger.extend('Onboarding');
const existingAccountLogger = baseLogger.extend('ExistingAccount');

export const VerifyTaxIdScreen = () => (
  <VerifyTaxIdPage
    title={templateTs1('verifyTaxIdTitle')}
    subtitle={templateTs1('verifyTaxIdSubtitle')}
    onSignedIn={useRouteByUserStatus({ logger: onboardingLogger, done: 'tax id verified' })}
  />
);

/** For whoever signs up with a phone number or e-mail that has an account without a passcode. */
export function ExistingAccountVerifySSNScreen() {
  const navigation = useSignInNavigation();
  useLayoutEffect(() => {
    const onSupportChatPress = () =>
      navigation.navigate('SupportChatAuth', { origin: 'EXISTING_ACCOUNT_VERIFY_SSN' });
    navigation.setOptions(supportChatHeaderRight({ onSupportChatPress }));
  }, [navigation]);
  return (
    <VerifyTaxIdPage
      title={templateTs1('existingAccountVerifyTaxIdTitle')}
      subtitle={templateTs1('existingAccountVerifyTaxIdSubtitle')}
      onSignedIn={useRouteByUserStatus({ logger: existingAccountLogger, done: 'tax id verified' })}
    />
  );
}
