/*
 * Builds the mutations that move money, and the one that cancels a recurring transfer. Those that
 * move money pass just their command name to `transfer`; the cancellation goes through `command`
 * with its own cache tag, text and check. That check reads the customer's recurring transfers and
 * looks whether the canceled one is still among them. Hooks are exported for some of the
 * endpoints; the others can be reached through `transferCommands.endpoints`.
 */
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
    return {
      bankingCommandTransferFundsOwnedPocketOneTime: transfer(
        'TRANSFER_FUNDS_OWNED_POCKET_ONE_TIME',
      ),
      bankingCommandTransferFundsOwnedPocketRecurring: transfer(
        'TRANSFER_FUNDS_OWNED_POCKET_RECURRING',
      ),
      bankingCommandTransferFundsCreditBuilderV2OneTime: transfer(
        'TRANSFER_FUNDS_CREDIT_BUILDER_V2_ONE_TIME',
      ),
      bankingCommandCreditPocketFromLinkedAccountOneTime: transfer(
        'CREDIT_POCKET_FROM_LINKED_ACCOUNT_ONE_TIME',
      ),
      bankingCommandCreditPocketFromLinkedAccountRecurring: transfer(
        'CREDIT_POCKET_FROM_LINKED_ACCOUNT_RECURRING',
      ),
      bankingCommandDebitPocketToLinkedAccountOneTime: transfer(
        'DEBIT_POCKET_TO_LINKED_ACCOUNT_ONE_TIME',
      ),
      bankingCommandDebitPocketToLinkedAccountRecurring: transfer(
        'DEBIT_POCKET_TO_LINKED_ACCOUNT_RECURRING',
      ),
      bankingCommandDebitCardToPocketStartSend: transfer('DEBIT_CARD_TO_POCKET_START_SEND'),
      bankingCommandDebitCardToPocketCapturePartial: transfer(
        'DEBIT_CARD_TO_POCKET_CAPTURE_PARTIAL',
      ),
      bankingCommandDebitCardToLoanStartPayment: transfer('DEBIT_CARD_TO_LOAN_START_PAYMENT'),
      bankingCommandPocketToDebitCardStartSend: transfer('POCKET_TO_DEBIT_CARD_START_SEND'),
      bankingCommandCancelRecurringTransfer: command('CANCEL_RECURRING_TRANSFER', {
        touches: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
        // The text is in the table that `./strings` fills when it is imported, so that import has
        // to stay although no name is taken from it.
        thing: () => templateTs1('commandThingRecurringTransfers'),
        mustShow: true,
        isDone: async ({ id }, store) => {
          const { getBankingRecurringTransfers } = bankingApi.endpoints;
          const userId = selectUserId(store.getState());
          const transfers = await readNow(store, getBankingRecurringTransfers, { userId });
          // With transfers a and b in the list, canceling b is not done yet; with only a left it
          // is. An empty list gives true, so canceling the last one counts too. Inside this
          // callback `transfer` is a list entry and hides the builder of that name.
          return transfers.every((transfer) => transfer.id !== id);
        },
      }),
    };
  },
});

/**
 * Kept apart from the hooks below, as a cancellation is no payment and their rule does not apply
 * to it.
 */
export const { useBankingCommandCancelRecurringTransferMutation } = transferCommands;

/** Payments go through `createPaymentDesk`: a page that sends one with these itself may pay twice. */
export const {
  useBankingCommandTransferFundsOwnedPocketOneTimeMutation,
  useBankingCommandTransferFundsOwnedPocketRecurringMutation,
  useBankingCommandCreditPocketFromLinkedAccountOneTimeMutation,
  useBankingCommandCreditPocketFromLinkedAccountRecurringMutation,
  useBankingCommandDebitCardToPocketStartSendMutation,
} = transferCommands;
