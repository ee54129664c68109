import { readNow } from '@/core/api/baseQuery/commands';
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { bankingApi } from '../bankingApi';
import { bankingCommandsOf } from './bankingCommandsOf';
import './strings';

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
        touches: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
        thing: () => templateTs1('commandThingRecurringTransfers'),
        showsLater: true,
        isDone: async ({ id }, store) => {
          const { getBankingRecurringTransfers } = bankingApi.endpoints;
          const userId = selectUserId(store.getState());
          const transfers = await readNow(store, getBankingRecurringTransfers, { userId });
          return transfers.every((transfer) => transfer.id !== id);
        },
      }),
    };
  },
});

export const { useBankingCommandCancelRecurringTransferMutation } = transferCommands;

/** Payments go through `createPaymentDesk`: a page that sends one with these itself may pay twice. */
export const {
  useBankingCommandTransferFundsOwnedPocketOneTimeMutation,
  useBankingCommandTransferFundsOwnedPocketRecurringMutation,
  useBankingCommandCreditPocketFromLinkedAccountOneTimeMutation,
  useBankingCommandCreditPocketFromLinkedAccountRecurringMutation,
  useBankingCommandDebitCardToPocketStartSendMutation,
} = transferCommands;
