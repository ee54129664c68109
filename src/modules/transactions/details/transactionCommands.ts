import { type ApiRequest, type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_USER_DEBIT_OCT_LIMITS_CACHE_TAG,
  BANKING_USER_VANTU_TO_VANTU_LIMITS_CACHE_TAG,
  COMMAND,
  POST,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { selectUserId } from '@/core/store/slices/userSlice';
import { bankingApi } from '@/domain/banking/bankingApi';
import type {
  BankingArguments,
  BankingCommandName,
} from '@/domain/banking/commands/bankingCommands';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';

/** Changes a transaction, whose details tell whether it has. */
const change = <Name extends BankingCommandName>(
  { trn_id, sequence_number, type }: BankingTransactionDetails,
  name: Name,
  args: BankingArguments<Name>,
  isChanged: (transaction: BankingTransactionDetails) => boolean,
): ApiRequest => ({
  url: `/${BANKING_BASE_URL}/${COMMAND}`,
  method: POST,
  body: { command_name: name, ...args },
  touches: [
    BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
    BANKING_USER_DEBIT_OCT_LIMITS_CACHE_TAG,
    BANKING_USER_VANTU_TO_VANTU_LIMITS_CACHE_TAG,
  ],
  movesMoney: true,
  isDone: async (store: ApiStore) => {
    const details = bankingApi.endpoints.getBankingTransactionsTrnIdSeqNbr;
    const userId = selectUserId(store.getState());
    const key = { transactionId: trn_id, sequenceNumber: sequence_number, userId, type };
    return isChanged(await readNow(store, details, key));
  },
});

export const transactionCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    cancelTransaction: build.mutation<void, BankingTransactionDetails>({
      query: (transaction) => {
        const { trn_id, sequence_number } = transaction;
        return change(
          transaction,
          'CANCEL_TRANSACTION',
          { trn_id, sequence_number },
          ({ canceled_date }) => Boolean(canceled_date),
        );
      },
      // The button knows what a refusal means.
      extraOptions: { showErrorModal: false },
    }),
    replyToPayment: build.mutation<
      void,
      { transaction: BankingTransactionDetails; paymentId: string; message: string }
    >({
      query: ({ transaction, paymentId, message }) =>
        change(
          transaction,
          'VANTU_TO_VANTU_SEND_RECIPIENT_MESSAGE',
          { vantu_to_vantu_id: paymentId, message },
          ({ vantu_to_vantu_details: payment }) => payment?.recipient_message === message,
        ),
      // The line itself says what went wrong.
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useCancelTransactionMutation, useReplyToPaymentMutation } = transactionCommands;
