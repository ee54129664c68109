import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from './bankingCommandsOf';

/** Commands that move money. Their callers tell the customer what became of it. */
export const transferCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command, transfer } = bankingCommandsOf(build);
    const quiet = { showErrorModal: false };
    return {
      bankingCommandTransferFundsOwnedPocketOneTime: transfer(
        'TRANSFER_FUNDS_OWNED_POCKET_ONE_TIME',
        quiet,
      ),
      bankingCommandTransferFundsOwnedPocketRecurring: transfer(
        'TRANSFER_FUNDS_OWNED_POCKET_RECURRING',
        quiet,
      ),
      bankingCommandTransferFundsCreditBuilderV2OneTime: transfer(
        'TRANSFER_FUNDS_CREDIT_BUILDER_V2_ONE_TIME',
        quiet,
      ),
      bankingCommandCreditPocketFromLinkedAccountOneTime: transfer(
        'CREDIT_POCKET_FROM_LINKED_ACCOUNT_ONE_TIME',
        quiet,
      ),
      bankingCommandCreditPocketFromLinkedAccountRecurring: transfer(
        'CREDIT_POCKET_FROM_LINKED_ACCOUNT_RECURRING',
        quiet,
      ),
      bankingCommandDebitPocketToLinkedAccountOneTime: transfer(
        'DEBIT_POCKET_TO_LINKED_ACCOUNT_ONE_TIME',
        quiet,
      ),
      bankingCommandDebitPocketToLinkedAccountRecurring: transfer(
        'DEBIT_POCKET_TO_LINKED_ACCOUNT_RECURRING',
        quiet,
      ),
      bankingCommandDebitCardToPocketStartSend: transfer('DEBIT_CARD_TO_POCKET_START_SEND', quiet),
      bankingCommandDebitCardToPocketCapturePartial: transfer(
        'DEBIT_CARD_TO_POCKET_CAPTURE_PARTIAL',
        quiet,
      ),
      bankingCommandDebitCardToLoanStartPayment: transfer(
        'DEBIT_CARD_TO_LOAN_START_PAYMENT',
        quiet,
      ),
      bankingCommandPocketToDebitCardStartSend: transfer('POCKET_TO_DEBIT_CARD_START_SEND', quiet),
      bankingCommandCancelRecurringTransfer: command('CANCEL_RECURRING_TRANSFER', quiet),
    };
  },
});

export const {
  useBankingCommandTransferFundsOwnedPocketOneTimeMutation,
  useBankingCommandTransferFundsOwnedPocketRecurringMutation,
  useBankingCommandTransferFundsCreditBuilderV2OneTimeMutation,
  useBankingCommandCreditPocketFromLinkedAccountOneTimeMutation,
  useBankingCommandCreditPocketFromLinkedAccountRecurringMutation,
  useBankingCommandDebitPocketToLinkedAccountOneTimeMutation,
  useBankingCommandDebitPocketToLinkedAccountRecurringMutation,
  useBankingCommandDebitCardToPocketStartSendMutation,
  useBankingCommandDebitCardToPocketCapturePartialMutation,
  useBankingCommandDebitCardToLoanStartPaymentMutation,
  useBankingCommandPocketToDebitCardStartSendMutation,
  useBankingCommandCancelRecurringTransferMutation,
} = transferCommands;
