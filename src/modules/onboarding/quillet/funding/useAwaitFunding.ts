import { StackActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { readChanged } from '@/core/api/readChanged';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { baseLogger } from '@/core/logger/baseLogger';
import type { QuilletContext } from '@/core/onboarding/OnboardingState';
import { selectQuilletContext } from '@/core/onboarding/onboardingSelectors';
import { useSimplePolling } from '@/core/polling/useSimplePolling';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetGlobalTransferRecipientInfoQuery } from '@/domain/onboarding/applicationsApi';
import type { AccountFunding } from '@/domain/onboarding/quillet/endpoints';
import { useGetAccountFundingStatusQuery } from '@/domain/onboarding/quillet/fundingApi';
import { useDeskLead } from './useDeskLead';
import { LOOK_EVERY_MS } from './useDeskMoney';

const logger = baseLogger.extend('Onboarding');

/** Waits up to seven and a half minutes for the desk's money, and then goes on in any case. */
export function useAwaitFunding() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const context = useAppSelector(selectQuilletContext);
  const goOn = (funding?: AccountFunding) => {
    const { name, params } = screenAfterFunding(context, funding);
    navigation.dispatch(StackActions.replace(name, params));
  };
  const polling = useSimplePolling({
    query: useGetAccountFundingStatusQuery,
    queryName: 'getAccountFundingStatus',
    args: { user_id: useAppSelector(selectUserId) },
    pollingInterval: LOOK_EVERY_MS,
    pollingMaxIteration: 100,
    continuePollingOnError: true,
    predicate: ({ status }) => status === 'COMPLETED',
    onSuccess: (funding) => {
      // The balance may follow only later, and who has just paid would read that there is no money.
      void readChanged(dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]);
      goOn(funding);
    },
    onMaxPollingReached: () => goOn(),
  });
  const isForTransfer = context === 'GLOBAL_TRANSFER';
  const { application_lead_id } = useDeskLead();
  // The desk types in meanwhile who gets the money, which the next page then has at hand.
  const recipient = useSimplePolling({
    query: useGetGlobalTransferRecipientInfoQuery,
    queryName: 'getGlobalTransferRecipientInfo',
    args: { application_lead_id },
    pollingInterval: 3000,
    pollingMaxIteration: 100,
    continuePollingOnError: true,
    predicate: (reply) => reply.recipient !== undefined,
  });
  const hasRecipient = isForTransfer && application_lead_id !== '';
  const latest = useLatestRef({ polling, recipient });
  useFocusEffect(
    useCallback(() => {
      latest.current.polling.startPolling();
      if (hasRecipient) latest.current.recipient.startPolling();
      return () => {
        latest.current.polling.stopPolling();
        if (hasRecipient) latest.current.recipient.stopPolling();
      };
    }, [latest, hasRecipient]),
  );
  return { isForTransfer };
}

/** Only a card that the desk put money on needs a PIN. Who paid for a transfer abroad goes on to it. */
export function screenAfterFunding(context?: QuilletContext, funding?: AccountFunding) {
  if (context !== 'GLOBAL_TRANSFER' && funding?.funding_source === 'CARD') {
    const cardFundAmount = funding.funding_amount;
    if (cardFundAmount) {
      return { name: 'QuilletOnboardingSuccessCardScreen', params: { cardFundAmount } };
    }
    logger.error('Missing card fund amount', { cardFundAmount });
  }
  return context === 'GLOBAL_TRANSFER' && funding
    ? { name: 'QuilletGlobalTransferLoadingScreen' }
    : { name: 'QuilletOnboardingSuccessfulScreen' };
}
