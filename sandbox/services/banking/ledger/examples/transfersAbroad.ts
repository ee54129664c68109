import type { GlobalTransferDetails } from '@/domain/globalTransfer/endpoints';
import { TRN_CODE } from '../../../../../src/domain/transactions/trnCodes.ts';
import { toDollars } from '../../../../framework/money.ts';
import type { Booking } from '../ledger.ts';
import type { Example } from './examplesOf.ts';

const FEE_CENTS = 299;
const PESOS_A_DOLLAR = 17.42;
const CANCELED_ID = 'canceled-abroad';
const ABROAD = { category: 'Transfer', source_type: 'GLOBAL_TRANSFER' };

const usd = (cents: number) => ({ value: toDollars(cents), currency_code: 'USD' });

function sentToMexico(cents: number, details: GlobalTransferDetails): Booking {
  const pesos = { value: toDollars(Math.round(cents * PESOS_A_DOLLAR)), currency_code: 'MXN' };
  return {
    ...ABROAD,
    description: details.receiver_name ?? '',
    trn_code: TRN_CODE.GLOBAL_TRANSFER,
    cents: -(cents + FEE_CENTS),
    global_transfer_details: {
      ...details,
      destination_country_name: 'Mexico',
      send_amount: { amount: usd(cents), fees: usd(FEE_CENTS), total: usd(cents + FEE_CENTS) },
      receive_amount: { amount: pesos, total: pesos },
      fx_rate: PESOS_A_DOLLAR,
    },
  };
}

/** To two people of one name, who have their accounts at one bank. */
export const transfersToOneName: Example = (daysAgo) =>
  [20, 34].map((days) => ({
    ...sentToMexico(15_000, {
      reference_number: `77320018${days === 20 ? '8841' : '2057'}`,
      status: 'COMPLETED',
      status_updated_at: daysAgo(days - 1),
      service_option_code: 'BANK_DEPOSIT',
      service_option_routing_name: 'Banco Sierra Azul',
      receiver_name: 'José Luna',
    }),
    date: daysAgo(days),
  }));

/** One that arrived, and one that was canceled and given back. */
export const transfersAbroad: Example = (daysAgo) => {
  const canceled = sentToMexico(8_000, {
    reference_number: '7731904412',
    status: 'CANCELED',
    status_updated_at: daysAgo(13),
    service_option_code: 'WILLCALL_TO',
    service_option_routing_name: 'Tiendas del Valle',
    receiver_name: 'Teresa Salinas Ortega',
  });
  const delivered = sentToMexico(20_000, {
    reference_number: '7732250968',
    status: 'COMPLETED',
    status_updated_at: daysAgo(8),
    service_option_code: 'BANK_DEPOSIT',
    service_option_routing_name: 'Banco Sierra Azul',
    receiver_name: 'Ernesto Salinas Ortega',
  });
  return [
    { ...delivered, date: daysAgo(9), points: [{ payout: 200 }] },
    { ...canceled, date: daysAgo(15), trn_id: CANCELED_ID },
    {
      ...ABROAD,
      description: 'Refunded transfer abroad',
      trn_code: TRN_CODE.GLOBAL_TRANSFER_REFUND,
      cents: -canceled.cents,
      date: daysAgo(13),
      originatingId: CANCELED_ID,
    },
  ];
};
