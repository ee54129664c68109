import { readNow } from '@/core/api/baseQuery/commands';
import { globalTransferApi } from '@/domain/globalTransfer/globalTransferApi';
import { onboardingCommands } from '@/domain/vantuToVantu/onboardingCommands';
import { CARLOS } from './customers';
import { command, heard, store, type Visits } from './harness';
import { transaction } from './transactions';

const ROSA = { phone: '+12125550135', userId: 'user-2125550135' };

const people = onboardingCommands.endpoints;
const abroad = globalTransferApi.endpoints;
/** Each time another transfer: cash in El Salvador, which asks for little. */
async function prepareTransferAbroad() {
  const send_amount = { value: 50, currency_code: 'USD' };
  const destination = { destination_country_code: 'SLV', receive_currency_code: 'USD' };
  const quote = { ...destination, quote_by: 'SEND_AMOUNT', amount: send_amount } as const;
  const { transactions = [] } = await readNow(store, abroad.startGlobalTransfer, quote);
  const transaction_id = transactions[0]?.transaction_id ?? '';
  const update = {
    ...destination,
    transaction_id,
    service_option_code: 'WILL_CALL',
    send_amount,
    receiver: { name: { first_name: 'Ana', last_name: 'Luna' } },
    diligence: ['RLTIONSHP_TO_RECIVR', 'PURPSE_OF_TRNSCTION'].map((key) => ({ key, value: 'X' })),
  };
  const { global_transfer_id } = await store
    .dispatch(abroad.updateGlobalTransfer.initiate(update, { track: false }))
    .unwrap();
  return { global_transfer_id, transaction_id };
}

/** To be taken back. */
const sendAbroad = () =>
  heard(async () => {
    const order = await prepareTransferAbroad();
    const { reference_number } = await store
      .dispatch(abroad.completeGlobalTransfer.initiate(order, { track: false }))
      .unwrap();
    const { trn_id, sequence_number, type } = await transaction('Ana Luna', ROSA);
    return {
      reference_number,
      reason: 'NOT_NEEDED',
      transaction: { transactionId: trn_id, sequenceNumber: sequence_number, type },
    };
  });

export const peopleVisits: Visits = {
  lookedFor: [
    [
      'getting ready to pay people',
      CARLOS,
      [
        command(people.bankingCommandCompleteVantuToVantuOnboarding, { user_id: CARLOS.userId }),
        command(people.bankingCommandCompleteExternalSendOnboarding, { user_id: CARLOS.userId }),
        command(abroad.globalTransferCreateConsumerProfile, undefined),
      ],
    ],
    ['money sent abroad', ROSA, [command(abroad.cancelGlobalTransfer, sendAbroad)]],
  ],
  others: [
    [
      'money that arrives abroad',
      ROSA,
      [command(abroad.completeGlobalTransfer, prepareTransferAbroad)],
    ],
  ],
};
