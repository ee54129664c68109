import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from './bankingCommandsOf';

export const checkDepositCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    return {
      bankingCommandStartRdcSession: command('START_RDC_SESSION'),
      bankingCommandCreateRdcDepositItem: command('CREATE_RDC_DEPOSIT_ITEM'),
      bankingCommandUpdateRdcDeposit: command('UPDATE_RDC_DEPOSIT'),
      bankingCommandConfirmRdcDeposit: command('CONFIRM_RDC_DEPOSIT'),
      bankingCommandCancelRdcDeposit: command('CANCEL_RDC_DEPOSIT'),
    };
  },
});

export const {
  useBankingCommandStartRdcSessionMutation,
  useBankingCommandCreateRdcDepositItemMutation,
  useBankingCommandUpdateRdcDepositMutation,
  useBankingCommandConfirmRdcDepositMutation,
  useBankingCommandCancelRdcDepositMutation,
} = checkDepositCommands;
