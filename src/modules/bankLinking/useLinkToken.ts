import {
  useGetBankingLinkedAccountsLinkedAccountIdLinkTokenV2Query,
  useGetBankingLinkedAccountsLinkTokenV2Query,
} from '@/domain/banking/bankingLinkedAccountsApi';
import { getPlatformName } from '@/platform/device/getPlatformName';

/** Asks for a fresh token each time: one that opened a session opens no other. */
export function useLinkToken(userId: string, linkedAccountIdToVerify = '') {
  const args = { userId, client: getPlatformName() };
  const options = { refetchOnMountOrArgChange: true };
  const toLink = useGetBankingLinkedAccountsLinkTokenV2Query(args, {
    ...options,
    skip: linkedAccountIdToVerify !== '',
  });
  const toVerify = useGetBankingLinkedAccountsLinkedAccountIdLinkTokenV2Query(
    { ...args, linkedAccountId: linkedAccountIdToVerify },
    { ...options, skip: linkedAccountIdToVerify === '' },
  );
  const { data, isFetching, isError } = linkedAccountIdToVerify ? toVerify : toLink;
  return {
    linkToken: isFetching ? undefined : data?.link_token,
    hasFailed: isError && !isFetching,
  };
}
