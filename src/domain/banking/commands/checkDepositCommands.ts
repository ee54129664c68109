import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from './bankingCommandsOf';

export const checkDepositCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command, transfer } = bankingCommandsOf(build);
    // The screen tells what became of the check.
    const silently = { showErrorModal: false };
    return {
      bankingCommandStartRdcSession: command('START_RDC_SESSION', silently),
      bankingCommandCreateRdcDepositItem: command('CREATE_RDC_DEPOSIT_ITEM', silently),
      bankingCommandUpdateRdcDeposit: transfer('UPDATE_RDC_DEPOSIT'),
      bankingCommandConfirmRdcDeposit: transfer('CONFIRM_RDC_DEPOSIT'),
      bankingCommandCancelRdcDeposit: command('CANCEL_RDC_DEPOSIT', silently),
    };
  },
});

/** Checks go through `createCheckDesk`: a page that sends one with these itself may deposit it twice. */
export const {
  useBankingCommandStartRdcSessionMutation,
  useBankingCommandCreateRdcDepositItemMutation,
  useBankingCommandUpdateRdcDepositMutation,
  useBankingCommandConfirmRdcDepositMutation,
  useBankingCommandCancelRdcDepositMutation,
} = checkDepositCommands;
