import { CommonActions, useNavigation } from '@react-navigation/native';
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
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

  return useAsyncLoader(async () => {
    const { error } = await complete({ user_id: userId });
    if (error) {
      const logger = new EnhancedLogger({ namespace: logNamespace, teamTag: 'MONEY' });
      logger.error('Unable to complete VantuToVantu onboarding', { error });
      // Whatever became of it, the same again does no harm.
      dispatch(
        showErrorModal({
          product: 'Cash',
          headerText: templateTs1('vantuToVantuOnboardingFailedHeader'),
          subheaderText: templateTs1('vantuToVantuOnboardingFailedSubHeader'),
        }),
      );
    } else if (navigation.isFocused()) {
      navigation.dispatch(CommonActions.reset({ routes: [{ name: 'VantuToVantuReadyToUse' }] }));
    }
  });
}

const syncLogger = new EnhancedLogger({
  namespace: 'VantuToVantuSyncContactsModal',
  teamTag: 'MONEY',
});

/** A failure doesn't hold the customer up: the next sync they ask for tries again. */
export function useCompleteExternalSendOnboarding() {
  const userId = useAppSelector(selectUserId);
  const [complete] = useBankingCommandCompleteExternalSendOnboardingMutation();
  return async () => {
    const { error } = await complete({ user_id: userId });
    if (error) {
      syncLogger.error('Unable to complete the onboarding for sending to phone contacts', {
        error,
      });
    }
  };
}
