import { useEffect, useRef, useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingLinkedAccountsQuery } from '@/domain/banking/bankingLinkedAccountsApi';
import { useBankingCommandMakeLinkedAccountBalanceInquiryMutation } from '@/domain/banking/commands/linkedAccountCommands';
import { selectValidTransferLinkedAccounts } from '@/domain/transfers/accounts/offeredAccounts';

export type LinkedAccountBalances = ReadonlyMap<string, number>;

/** Asks the other banks, once for each visit, what the customer's accounts there hold. */
export function useExecuteLinkedAccountsBalanceInquiry({ skip }: { skip: boolean }) {
  const userId = useAppSelector(selectUserId);
  const list = useGetBankingLinkedAccountsQuery({ userId, nameWithoutLastFour: true });
  const accounts = useAppSelector(selectValidTransferLinkedAccounts({ userId }));
  const [ask] = useBankingCommandMakeLinkedAccountBalanceInquiryMutation();
  const [isLoading, setIsLoading] = useState(false);
  const [results, setResults] = useState<LinkedAccountBalances>(new Map());
  const hasStarted = useRef(false);

  useEffect(() => {
    if (skip || list.isLoading || hasStarted.current || accounts.length === 0) return;
    hasStarted.current = true;
    setIsLoading(true);
    const inquiries = accounts.map(async ({ id }) => {
      const { data } = await ask({ linked_account_id: id });
      return { id, balance: data?.balance };
    });
    void Promise.all(inquiries).then((answers) => {
      setResults((known) => {
        const balances = new Map(known);
        for (const { id, balance } of answers) {
          if (balance !== undefined) balances.set(id, balance);
        }
        return balances;
      });
      setIsLoading(false);
    });
  }, [skip, list.isLoading, accounts, ask]);

  return { isLoading, results };
}
