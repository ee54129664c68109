import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from './bankingCommandsOf';

/** Commands that move money. Their callers tell the customer what became of it. */
export const transferCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command, transfer } = bankingCommandsOf(build);
    const both = (ends: { origin_pocket_id: string; destination_pocket_id: string }) => [
      ends.origin_pocket_id,
      ends.destination_pocket_id,
    ];
    const one = ({ pocket_id }: { pocket_id: string }) => [pocket_id];
    return {
      bankingCommandTransferFundsOwnedPocketOneTime: transfer(
        'TRANSFER_FUNDS_OWNED_POCKET_ONE_TIME',
        both,
      ),
      bankingCommandTransferFundsOwnedPocketRecurring: transfer(
        'TRANSFER_FUNDS_OWNED_POCKET_RECURRING',
        both,
      ),
      bankingCommandTransferFundsCreditBuilderV2OneTime: transfer(
        'TRANSFER_FUNDS_CREDIT_BUILDER_V2_ONE_TIME',
        both,
      ),
      bankingCommandCreditPocketFromLinkedAccountOneTime: transfer(
        'CREDIT_POCKET_FROM_LINKED_ACCOUNT_ONE_TIME',
        one,
      ),
      bankingCommandCreditPocketFromLinkedAccountRecurring: transfer(
        'CREDIT_POCKET_FROM_LINKED_ACCOUNT_RECURRING',
        one,
      ),
      bankingCommandDebitPocketToLinkedAccountOneTime: transfer(
        'DEBIT_POCKET_TO_LINKED_ACCOUNT_ONE_TIME',
        one,
      ),
      bankingCommandDebitPocketToLinkedAccountRecurring: transfer(
        'DEBIT_POCKET_TO_LINKED_ACCOUNT_RECURRING',
        one,
      ),
      bankingCommandDebitCardToPocketStartSend: transfer('DEBIT_CARD_TO_POCKET_START_SEND', one),
      bankingCommandDebitCardToPocketCapturePartial: transfer(
        'DEBIT_CARD_TO_POCKET_CAPTURE_PARTIAL',
        () => [],
      ),
      bankingCommandDebitCardToLoanStartPayment: transfer('DEBIT_CARD_TO_LOAN_START_PAYMENT', one),
      bankingCommandPocketToDebitCardStartSend: transfer(
        'POCKET_TO_DEBIT_CARD_START_SEND',
        ({ source_pocket_id }) => [source_pocket_id],
      ),
      bankingCommandCancelRecurringTransfer: command('CANCEL_RECURRING_TRANSFER', {
        showErrorModal: false,
      }),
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
