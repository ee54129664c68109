import { randomUUID } from 'node:crypto';
import { readMember } from '@/core/api/apiErrorPredicates';
import { readNow } from '@/core/api/baseQuery/commands';
import { bankingPocketsApi } from '@/domain/banking/bankingPocketsApi';
import { transferCommands } from '@/domain/banking/commands/transferCommands';
import { verificationCommands } from '@/domain/banking/commands/verificationCommands';
import { latestTransactionsRequest } from '@/domain/banking/pockets/usePocketTransactionsRequest';
import '@/domain/disputes/disputesApi';
import type {
  DisputableTransactionsReply,
  DisputeQuestionnaireReply,
} from '@/domain/disputes/endpoints';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { TRN_CODE } from '@/domain/transactions/trnCodes';
import type { SendReply } from '@/domain/vantuToVantu/endpoints';
import { onboardingCommands } from '@/domain/vantuToVantu/onboardingCommands';
import { sendApi } from '@/domain/vantuToVantu/sendApi';
import { transactionCommands } from '@/modules/transactions/details/transactionCommands';
import { CARLOS, cardOutside, checkingOf, EVELYN } from './customers';
import { ask, type Customer, command, endpointNamed, store, type Visits } from './harness';

const CARLOS_WITH_PAYMENTS = {
  ...CARLOS,
  bookings: [
    {
      description: 'From Ana',
      trn_code: TRN_CODE.VANTU_TO_VANTU_RECEIVE,
      vantu_to_vantu_details: { vantu_to_vantu_id: 'p-1' },
      cents: 5_00,
    },
    {
      description: 'Ridgeway',
      trn_code: TRN_CODE.BANK_TRANSFER_OUT,
      type: 'PendingTransaction',
      is_cancelable: true,
      cents: -100_00,
    },
  ],
};
const transactions = transactionCommands.endpoints;
export const transaction = async (description: string, customer: Customer = CARLOS) => {
  const { getBankingPocketsPocketIdCombinedTransactions } = bankingPocketsApi.endpoints;
  const list = latestTransactionsRequest(
    { pocketId: checkingOf(customer), userId: customer.userId },
    true,
  );
  const rows = await readNow(store, getBankingPocketsPocketIdCombinedTransactions, list);
  return rows.transactions.find(
    (one) => one.description === description,
  ) as TransactionListTransaction;
};
const people = onboardingCommands.endpoints;
const money = transferCommands.endpoints;

/** Cents by which the stand-in holds a payment back until the customer has proven something, or takes a part. */
const TYPED_CODE = 0.09;
const CARD_CODE = 0.08;
const PARTLY_ALLOWED = 0.05;

const held = (way: 'Internal' | 'External') => async () => {
  const payment = {
    user_id: EVELYN.userId,
    source_pocket_id: checkingOf(EVELYN),
    amount: 12 + TYPED_CODE,
    idempotency_key: randomUUID(),
    recipient_username: 'bobchen',
    recipient_phone_number: '+14795550188',
  };
  const name = `bankingCommandVantuToVantu${way}Send`;
  const { vantu_to_vantu_id, verification } = await ask<SendReply>(name, payment);
  const { verification_id = '', verification_type = 'OTP' } = verification ?? {};
  return {
    user_id: EVELYN.userId,
    vantu_to_vantu_id,
    verification_id,
    verification_type,
    verification_data: { otp: '123456' },
  };
};
const heldPush = async () => {
  const push = {
    source_pocket_id: checkingOf(EVELYN),
    amount: 22 + CARD_CODE,
    destination_wallet_id: await cardOutside(EVELYN),
    idempotency_key: randomUUID(),
  };
  const start = money.bankingCommandPocketToDebitCardStartSend.initiate(push, { track: false });
  const { error } = await store.dispatch(start);
  return { debit_oct_out_id: String(readMember(error, 'data', 'debit_oct_out_id')), otp: '123456' };
};
const partOfFunding = async () => {
  const funding = {
    pocket_id: checkingOf(EVELYN),
    amount: 20 + PARTLY_ALLOWED,
    idempotency_key: randomUUID(),
    payment_type: 'WALLET_DEVICE' as const,
    payment_token: { device_id: await cardOutside(EVELYN) },
  };
  const start = money.bankingCommandDebitCardToPocketStartSend.initiate(funding, { track: false });
  const { error } = await store.dispatch(start);
  const debit_card_funding_id = String(readMember(error, 'data', 'debit_card_funding_id'));
  return { debit_card_funding_id, capture: true };
};

async function fillInDispute() {
  const userId = EVELYN.userId;
  const pocketId = checkingOf(EVELYN);
  const { claim_id: claimId } = await ask<DisputeQuestionnaireReply>(
    'generateTransactionDisputeForm',
    { userId },
  );
  const { pages } = await ask<{ pages: DisputableTransactionsReply[] }>(
    'getDisputableTransactions',
    { userId, pocketId },
  );
  const charge = pages[0]?.transactions[0];
  const pick = {
    id: 'transaction',
    transaction_id: charge?.trn_id,
    marqeta_token: charge?.marqetaToken,
    dispute_amount: charge?.amount,
  };
  const responses = [
    { question_id: 'transactions', answers: [pick] },
    { question_id: 'reason', answers: [{ id: 'duplicate' }] },
  ];
  return { userId, pocketId, claimId, form: { responses } };
}

export const transactionVisits: Visits = {
  lookedFor: [
    [
      'payments that are taken back or answered',
      CARLOS_WITH_PAYMENTS,
      [
        command(transactions.cancelTransaction, () => transaction('Ridgeway')),
        command(transactions.replyToPayment, async () => ({
          transaction: await transaction('From Ana'),
          paymentId: 'p-1',
          message: 'Thanks',
        })),
      ],
    ],
  ],
  others: [
    [
      'payments that are held back at first',
      EVELYN,
      [
        command(sendApi.endpoints.bankingCommandVerifyInternalSend, held('Internal')),
        command(sendApi.endpoints.bankingCommandVerifyExternalSend, held('External')),
        command(
          verificationCommands.endpoints.bankingCommandVantuToVantuCancelCustomerVerification,
          held('External'),
        ),
        command(
          verificationCommands.endpoints.bankingCommandDebitOctCompleteCustomerVerification,
          heldPush,
        ),
        command(
          verificationCommands.endpoints.bankingCommandDebitOctCancelCustomerVerification,
          heldPush,
        ),
        command(money.bankingCommandDebitCardToPocketCapturePartial, partOfFunding),
      ],
    ],
    [
      'a dispute, and people from the address book',
      EVELYN,
      [
        command(endpointNamed('submitDisputeIntakeForm'), fillInDispute),
        command(people.bankingCommandSyncContacts, {
          user_id: EVELYN.userId,
          phone_numbers: [CARLOS.phone],
        }),
      ],
    ],
  ],
};
