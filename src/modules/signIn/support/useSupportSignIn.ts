/*
 * Picks where the support sign-in begins from what is known of the customer. A phone number wins
 * over an e-mail address, and with neither they are asked for a number. A code is sent before its
 * screen opens, with a transparent loader over the wait.
 */
import { useState } from 'react';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { useSendFirstCode } from '@/domain/onboarding/signUp/useSendFirstCode';
import { usePasscodeSignInNavigation } from '../useSignInNavigation';

const logger = baseLogger.extend('SupportChatPreAuth');

type Contact = { phoneNumber?: string; email?: string };

/** Leads to the support chat, which opens once a code has told who the customer is. */
export function useSupportSignIn() {
  const { navigate } = usePasscodeSignInNavigation();
  const { sendToPhone, sendToEmail } = useSendFirstCode();
  const [isStarting, setIsStarting] = useState(false);
  useLoader({ isLoading: isStarting, variant: 'transparent', skipDelay: true });

  const start = async ({ phoneNumber, email }: Contact) => {
    // An empty string counts as no number, so the e-mail address is tried next.
    if (phoneNumber) {
      logger.info('Attempting to start passwordless phone login for support chat');
      // When sending reports failure the customer stays where they are. `start` still returns
      // normally, so the loader is taken down.
      if (!(await sendToPhone(phoneNumber))) return;
      navigate('CompletePhonePasswordlessSupport', { codeSentAt: Date.now(), phoneNumber });
    } else if (email) {
      logger.info('Attempting to start passwordless email login for support chat');
      if (await sendToEmail(email)) navigate('CompleteEmailPasswordlessSupport', { email });
    } else {
      logger.info(
        'No pre-saved login method was found in keychain. Navigating to phone entry page to start Support Auth flow.',
      );
      navigate('StartPhonePasswordlessSupport');
    }
  };

  return async (contact: Contact) => {
    setIsStarting(true);
    await start(contact);
    setIsStarting(false);
  };
}
