import { useGetBankingUsersUserIdQuery } from '@/core/bankingUser/bankingUsersApi';
import type { BankingUser } from '@/core/bankingUser/endpoints';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';

/** Reads the customer's record until it shows what a command changed; rejects when it never does. */
export function useWaitForBankingUser(userId: string) {
  const [poll] = usePromisifiedPolling({
    query: useGetBankingUsersUserIdQuery,
    pollingMaxIteration: 10,
  });
  return (isChanged: (user: BankingUser) => boolean) => poll({ userId }, isChanged);
}
