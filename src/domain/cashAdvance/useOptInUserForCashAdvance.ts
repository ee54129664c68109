import { useState } from 'react';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useOptInCashAdvanceMutation } from './cashAdvanceApi';

const logger = new EnhancedLogger({ namespace: 'CashAdvanceOptIn', teamTag: 'CORE_APP' });

type Options = {
  /** For callers that can go on before the session carries the new account. */
  skipPollForEnrollment?: boolean;
};

/** Gives a function that turns cash advance on, and fails if that or the wait for it does. */
export function useOptInUserForCashAdvance({ skipPollForEnrollment = false }: Options = {}) {
  const user_id = useAppSelector(selectUserId);
  const [optIn] = useOptInCashAdvanceMutation();
  const pollForEnrollment = usePollForEnrollment({ enrollment: 'vantu_cash_advance', logger });
  const [isLoading, setIsLoading] = useState(false);

  async function optInUser(): Promise<{ cashAdvanceAccountId: string }> {
    setIsLoading(true);
    try {
      const { account_id } = await optIn({ user_id }).unwrap();
      const meta = { cash_advance_account_id: account_id };
      logger.info('Successfully opted-in user for cash advance, polling for enrollment update...', {
        meta,
      });
      if (!skipPollForEnrollment) {
        await pollForEnrollment();
        logger.info('Successfully retrieved enrollment update for cash advance', { meta });
      }
      return { cashAdvanceAccountId: account_id };
    } finally {
      setIsLoading(false);
    }
  }
  return [optInUser, { isLoading }] as const;
}
