import { useState } from 'react';
import { readMember } from '@/core/api/apiErrorPredicates';
import { baseLogger } from '@/core/logger/baseLogger';
import {
  useAuthenticationCommandDisassociateEmailMutation,
  useAuthenticationCommandDisassociatePhoneNumberMutation,
} from '@/domain/authUser/authUserCommands';
import { useLazyGetUserUserIdFeaturesLimitedQuery } from '@/domain/bankingUser/bankingUsersApi';
import { useStartPhonePasswordless } from './useStartPhonePasswordless';

const logger = baseLogger.extend('Account Redemption');

interface OldAccount {
  phoneNumber: string;
  userId: string;
}

/** For a phone number whose account was given up, so that it is free for someone new. */
export function useOnAccountRedemptionFlow() {
  const [accountRedemptionSuccessful, setIsSuccessful] = useState(false);
  const [getFeatures] = useLazyGetUserUserIdFeaturesLimitedQuery();
  const [disassociatePhoneNumber] = useAuthenticationCommandDisassociatePhoneNumberMutation();
  const [disassociateEmail] = useAuthenticationCommandDisassociateEmailMutation();
  const startPhonePasswordless = useStartPhonePasswordless();

  const shouldTriggerRedemptionFlow = async (userId: string): Promise<boolean> => {
    const { data } = await getFeatures({ userId });
    return data?.user_can_redeem_account === 'AVAILABLE';
  };

  const disassociate = async (userId: string) => {
    try {
      await disassociatePhoneNumber({ user_id: userId }).unwrap();
      await disassociateEmail({ user_id: userId }).unwrap();
    } catch (error) {
      // Without an e-mail there is nothing left to take from the account.
      if (readMember(error, 'data', 'type') !== 'NO_EMAIL_TO_DISASSOCIATE') throw error;
    }
  };

  /** Takes the number from the old account and has a new code texted to it. */
  const triggerRedemptionFlow = async ({ phoneNumber, userId }: OldAccount) => {
    await disassociate(userId);
    try {
      await startPhonePasswordless({ phoneNumber });
    } catch (error) {
      logger.error('Redemption code resend failed', { team_tag: 'SOAP', error });
      throw error;
    }
    setIsSuccessful(true);
  };

  return { triggerRedemptionFlow, accountRedemptionSuccessful, shouldTriggerRedemptionFlow };
}
