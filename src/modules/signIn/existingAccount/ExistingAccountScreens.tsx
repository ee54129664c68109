import { useLayoutEffect } from 'react';
import { ExistingAccountBase } from '@/components/onboarding/auth/ExistingAccountBase';
import { supportChatHeaderRight } from '@/core/header/headerButtons';
import { baseLogger } from '@/core/logger/baseLogger';
import { useLazySelector } from '@/core/store/hooks';
import { selectLoginPhoneNumber } from '@/domain/onboarding/signUp/loginSelectors';
import { useReplaceScreen } from '@/domain/onboarding/signUp/useReplaceScreen';
import { type Proof, useRouteByUserStatus } from '../useRouteByUserStatus';
import { useSignInNavigation } from '../useSignInNavigation';

const logger = baseLogger.extend('ExistingAccount');

/** For whoever signs up with a phone number or e-mail that already has an account. */
export const ExistingAccountScreen = () => <ExistingAccount proof="passcode entered" />;

/** The same where the account has no passcode. */
export function ExistingAccountVerifySSNScreen() {
  const navigation = useSignInNavigation();
  useLayoutEffect(() => {
    const onSupportChatPress = () =>
      navigation.navigate('SupportChatAuth', { origin: 'EXISTING_ACCOUNT_VERIFY_SSN' });
    navigation.setOptions(supportChatHeaderRight({ onSupportChatPress }));
  }, [navigation]);
  return <ExistingAccount proof="tax id verified" />;
}

function ExistingAccount({ proof }: { proof: Proof }) {
  const replaceScreen = useReplaceScreen();
  const getPhoneNumber = useLazySelector(selectLoginPhoneNumber);
  return (
    <ExistingAccountBase
      onSuccess={useRouteByUserStatus({ logger, done: proof, wasSigningUp: true })}
      onDisassociateSuccess={() =>
        replaceScreen('Onboarding', {
          screen: 'StartPhonePasswordlessOnboardingScreen',
          params: { phoneNumber: getPhoneNumber() },
        })
      }
      backgroundColor="backgroundPrimary"
      testID="existing-account"
    />
  );
}
