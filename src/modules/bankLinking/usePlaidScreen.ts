import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useGetBankingLinkedAccountsLinkedAccountIdLinkTokenV2Query,
  useGetBankingLinkedAccountsLinkTokenV2Query,
  useGetBankingLinkedAccountsQuery,
} from '@/domain/banking/bankingLinkedAccountsApi';
import { LinkedAccountStatus } from '@/domain/banking/endpoints';
import { isExpired, isOfNoUse } from '@/domain/transfers/accounts/linkedAccountRules';
import { selectAllLinkedAccounts } from '@/domain/transfers/accounts/linkedAccountSelectors';
import { getPlatformName } from '@/platform/os';
import type { BankLinkingRoutes } from './routes';
import { type OnboardingContexts, type PlaidExit, type PlaidResult, usePlaid } from './usePlaid';
import './strings';

type ForApplication = {
  /** Which application it is isn't known yet. */
  isLoading: boolean;
  onboardingContexts: OnboardingContexts;
  /** Leaves the screen for what the account was linked for. */
  goOn: (linkedAccountId: string) => void;
};

/** Runs one session with the firm that links banks, and leaves the screen when it is over. */
export function usePlaidScreen(
  params: BankLinkingRoutes['Plaid'],
  forApplication?: ForApplication,
) {
  const idToVerify = params.action === 'VERIFY' ? params.linkedAccountId : undefined;
  const navigation = useNavigation();
  const { show } = useToast();
  const userId = useAppSelector(selectUserId);
  const list = { userId, nameWithoutLastFour: true };
  // By what is there before, a new account is known.
  const { isFetching: isListLoading } = useGetBankingLinkedAccountsQuery(list, {
    refetchOnMountOrArgChange: true,
  });
  const linkedAccounts = useAppSelector(selectAllLinkedAccounts(userId));
  const { linkToken, hasFailed } = useLinkToken(userId, idToVerify);

  const leave = () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };

  function onSuccess(result: PlaidResult) {
    if (forApplication && result.action === 'LINKED' && !isOfNoUse(result)) {
      forApplication.goOn(result.linked_account_id);
    } else leave();
    show({ ...describePlaidResult(result), product: 'Cash' });
  }

  function onExit(exit: PlaidExit) {
    leave();
    if (exit === 'alreadyLinked') {
      show({
        header: templateTs1('plaidAlreadyLinkedHeader'),
        subheader: templateTs1('plaidAlreadyLinkedSubheader'),
        product: 'Cash',
      });
    }
  }

  const { initialize, plaidReady } = usePlaid({
    onboardingContexts: forApplication?.onboardingContexts,
    linkToken,
    linkedAccountIdToVerify: idToVerify,
    // The account to verify is there already, and meant to be. One that has expired is linked anew.
    linkedAccountList: linkedAccounts.filter(
      (account) => account.linked_account_id !== idToVerify && !isExpired(account),
    ),
    onSuccess,
    onExit,
  });

  const hasOpened = useRef(false);
  const latest = useLatestRef({ initialize, leave });
  const isReady =
    plaidReady && !isListLoading && !forApplication?.isLoading && linkToken !== undefined;
  useEffect(() => {
    if (!isReady || hasOpened.current) return;
    hasOpened.current = true;
    void latest.current.initialize();
  }, [isReady, latest]);

  // The error modal has said why.
  useEffect(() => {
    if (hasFailed) latest.current.leave();
  }, [hasFailed, latest]);
}

/** What the customer is told of an account that was linked or confirmed. */
function describePlaidResult(result: PlaidResult) {
  const { action, status } = result;
  if (status === LinkedAccountStatus.Active) {
    return {
      header:
        action === 'LINKED' ? templateTs1('plaidLinkedHeader') : templateTs1('plaidVerifiedHeader'),
      subheader: templateTs1('plaidReadySubheader'),
    };
  }
  if (isOfNoUse(result)) {
    return {
      header: templateTs1('plaidRefusedHeader'),
      subheader: templateTs1('plaidRefusedSubheader'),
    };
  }
  return status === LinkedAccountStatus.SameDayMicroDepositPending
    ? {
        header: templateTs1('plaidMicroDepositsHeader'),
        subheader: templateTs1('plaidMicroDepositsSubheader'),
      }
    : {
        header: templateTs1('plaidReviewHeader'),
        subheader: templateTs1('plaidReviewSubheader'),
      };
}

/** Asks for a fresh token each time: one that opened a session opens no other. */
function useLinkToken(userId: string, linkedAccountIdToVerify = '') {
  const [openedAt] = useState(Date.now);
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
  const {
    data,
    isFetching,
    isError,
    startedTimeStamp = 0,
  } = linkedAccountIdToVerify ? toVerify : toLink;
  // At first the cache still holds how the visit before ended.
  const isAnswered = startedTimeStamp >= openedAt && !isFetching;
  return {
    linkToken: isAnswered && !isError ? data?.link_token : undefined,
    hasFailed: isAnswered && isError,
  };
}
