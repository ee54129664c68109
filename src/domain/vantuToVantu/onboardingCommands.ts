import { BANKING_USER_CONTACTS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { ONE_SEC_IN_MS, TWO_SEC_IN_MS } from '@/core/time/timeConstants';
import { bankingCommandsOf } from '@/domain/banking/commands/bankingCommandsOf';

export const onboardingCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    const quietly = { showErrorModal: false };
    return {
      bankingCommandCompleteVantuToVantuOnboarding: command(
        'VANTU_TO_VANTU_COMPLETE_ONBOARDING',
        quietly,
      ),
      bankingCommandCompleteExternalSendOnboarding: command(
        'VANTU_TO_VANTU_COMPLETE_EXTERNAL_SEND_ONBOARDING',
        quietly,
      ),
      bankingCommandSyncContacts: command('VANTU_TO_VANTU_SYNC_CONTACTS', {
        ...quietly,
        touches: [BANKING_USER_CONTACTS_CACHE_TAG],
      }),
    };
  },
});

export const {
  useBankingCommandCompleteVantuToVantuOnboardingMutation,
  useBankingCommandCompleteExternalSendOnboardingMutation,
} = onboardingCommands;

/** What the back end needs to make a user name. */
export const GENERATE_USERNAME_DELAY_IN_MS = ONE_SEC_IN_MS;
/** What it needs to find all app users among the synced numbers. */
export const REFETCH_USER_CONTACTS_DELAY_IN_MS = TWO_SEC_IN_MS;
