import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from '@/domain/banking/commands/bankingCommandsOf';

/** Let a loan pay itself. Their caller tells the customer of a failure. */
export const loanAutopayCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    const options: Parameters<typeof command>[1] = {
      showErrorModal: false,
      touches: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
    };
    return {
      bankingCommandEnablePocketAutopay: command('ENABLE_POCKET_AUTOPAY', options),
      bankingCommandUpdatePocketAutopay: command('UPDATE_POCKET_AUTOPAY', options),
      bankingCommandDisablePocketAutopay: command('DISABLE_POCKET_AUTOPAY', options),
    };
  },
});

export const {
  useBankingCommandEnablePocketAutopayMutation,
  useBankingCommandUpdatePocketAutopayMutation,
  useBankingCommandDisablePocketAutopayMutation,
} = loanAutopayCommands;
