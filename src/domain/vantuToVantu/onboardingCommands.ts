import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  BANKING_USER_CACHE_TAG,
  BANKING_USER_CONTACTS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { TWO_SEC_IN_MS } from '@/core/time/timeConstants';
import { bankingCommandsOf } from '@/domain/banking/commands/bankingCommandsOf';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';
import type { BankingUser } from '@/domain/bankingUser/endpoints';

/** The customer's record shows a moment later that they are ready. */
const readies = (isReady: (user: BankingUser) => boolean) => ({
  // The caller says for what the customer isn't ready, or goes on.
  showErrorModal: false,
  touches: [BANKING_USER_CACHE_TAG] as const,
  mustShow: true,
  isDone: async ({ user_id: userId }: { user_id: string }, store: ApiStore) =>
    isReady(await readNow(store, bankingUsersApi.endpoints.getBankingUsersUserId, { userId })),
});

export const onboardingCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    return {
      bankingCommandCompleteVantuToVantuOnboarding: command(
        'VANTU_TO_VANTU_COMPLETE_ONBOARDING',
        readies((user) => Boolean(user.is_vantu_to_vantu_onboarding_completed && user.username)),
      ),
      bankingCommandCompleteExternalSendOnboarding: command(
        'VANTU_TO_VANTU_COMPLETE_EXTERNAL_SEND_ONBOARDING',
        readies((user) => user.is_vantu_to_vantu_external_onboarding_completed === true),
      ),
      bankingCommandSyncContacts: command('VANTU_TO_VANTU_SYNC_CONTACTS', {
        showErrorModal: false,
        touches: [BANKING_USER_CONTACTS_CACHE_TAG],
      }),
    };
  },
});

export const {
  useBankingCommandCompleteVantuToVantuOnboardingMutation,
  useBankingCommandCompleteExternalSendOnboardingMutation,
} = onboardingCommands;

/** What it needs to find all app users among the synced numbers. */
export const REFETCH_USER_CONTACTS_DELAY_IN_MS = TWO_SEC_IN_MS;
