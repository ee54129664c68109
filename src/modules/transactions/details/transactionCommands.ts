import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from '@/domain/banking/commands/bankingCommandsOf';

const transactionCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    return {
      bankingCommandSendRecipientMessage: command('VANTU_TO_VANTU_SEND_RECIPIENT_MESSAGE', {
        showErrorModal: false,
      }),
      bankingCommandCancelTransaction: command('CANCEL_TRANSACTION', { showErrorModal: false }),
    };
  },
});

export const {
  useBankingCommandSendRecipientMessageMutation,
  useBankingCommandCancelTransactionMutation,
} = transactionCommands;
