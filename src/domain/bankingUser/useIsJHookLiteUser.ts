import { useBankingUserQuery } from './useBankingUserQuery';

/** Whether the customer has the small form of the checking account; not before it is known. */
export function useIsJHookLiteUser({ skip }: { skip?: boolean } = {}) {
  const { currentData, isLoading } = useBankingUserQuery({ skip });
  return { isJHookLiteUser: currentData?.role === 'BANKING_LITE', isLoading };
}
