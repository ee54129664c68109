import { BANKING_USER_CONTACTS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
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
        invalidates: [BANKING_USER_CONTACTS_CACHE_TAG],
      }),
    };
  },
});

export const {
  useBankingCommandCompleteVantuToVantuOnboardingMutation,
  useBankingCommandCompleteExternalSendOnboardingMutation,
} = onboardingCommands;
