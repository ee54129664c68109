import { CommonActions, useNavigation } from '@react-navigation/native';
import { useGetBankingUsersUserIdQuery } from '@/core/bankingUser/bankingUsersApi';
import type { BankingUser } from '@/core/bankingUser/endpoints';
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { delay } from '@/core/time/delay';
import {
  GENERATE_USERNAME_DELAY_IN_MS,
  useBankingCommandCompleteExternalSendOnboardingMutation,
  useBankingCommandCompleteVantuToVantuOnboardingMutation,
} from '@/domain/vantuToVantu/onboardingCommands';
import './strings';

/** Has the back end make the customer's user name, then shows their code or what went wrong. */
export function useCompleteVantuToVantuOnboarding(logNamespace: string) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const [complete] = useBankingCommandCompleteVantuToVantuOnboardingMutation();
  const waitUntil = useWaitForBankingUser(userId);

  return useAsyncLoader(async () => {
    try {
      await complete({ user_id: userId }).unwrap();
      await delay(GENERATE_USERNAME_DELAY_IN_MS);
      if (navigation.isFocused()) await waitUntil(isReady);
    } catch (error) {
      const logger = new EnhancedLogger({ namespace: logNamespace, teamTag: 'MONEY' });
      logger.error('Unable to complete VantuToVantu onboarding', { error });
      dispatch(
        showErrorModal({
          product: 'Cash',
          headerText: templateTs1('vantuToVantuOnboardingFailedHeader'),
          subheaderText: templateTs1('vantuToVantuOnboardingFailedSubHeader'),
        }),
      );
      return;
    }
    if (!navigation.isFocused()) return;
    navigation.dispatch(CommonActions.reset({ routes: [{ name: 'VantuToVantuReadyToUse' }] }));
  });
}

const isReady = (user: BankingUser) =>
  Boolean(user.is_vantu_to_vantu_onboarding_completed && user.username);

const syncLogger = new EnhancedLogger({
  namespace: 'VantuToVantuSyncContactsModal',
  teamTag: 'MONEY',
});

/** A failure doesn't hold the customer up: the next sync they ask for tries again. */
export function useCompleteExternalSendOnboarding() {
  const userId = useAppSelector(selectUserId);
  const [complete] = useBankingCommandCompleteExternalSendOnboardingMutation();
  const waitUntil = useWaitForBankingUser(userId);
  return async () => {
    try {
      await complete({ user_id: userId }).unwrap();
      await waitUntil((user) => user.is_vantu_to_vantu_external_onboarding_completed === true);
    } catch (error) {
      syncLogger.error('Unable to complete the onboarding for sending to phone contacts', {
        error,
      });
    }
  };
}

/** Reads the customer's record until it shows what a command changed; rejects when it never does. */
function useWaitForBankingUser(userId: string) {
  const [poll] = usePromisifiedPolling({
    query: useGetBankingUsersUserIdQuery,
    pollingMaxIteration: 10,
  });
  return (isChanged: (user: BankingUser) => boolean) => poll({ userId }, isChanged);
}
