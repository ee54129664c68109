import type {
  EnumerationItem,
  GlobalTransferCountriesReply,
  GlobalTransferCountryMetadata,
  GlobalTransferCurrency,
  GlobalTransferDepositFieldsReply,
  GlobalTransferDiligenceReply,
  GlobalTransferHistoryReply,
  GlobalTransferSendLimits,
  GlobalTransferShortcutsReply,
} from '@/domain/globalTransfer/endpoints';
import { GLOBAL_TRANSFER_PATHS as PATHS } from '../../../src/domain/globalTransfer/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { displayDataError, typeError } from '../../framework/ApiError.ts';
import { get, type Route } from '../../framework/route.ts';
import { bankingCommand } from '../banking/bankingCommand.ts';
import { changeLater } from '../banking/pockets/protections.ts';
import { bankingUserOf } from '../banking/users/bankingUser.ts';
import { CURRENCY_NAMES, DESTINATIONS, toCountry } from './countries.ts';
import { depositFieldsOf } from './depositFields.ts';
import { limitsOf } from './limits.ts';
import { quote, requireDestination } from './quotes.ts';
import {
  cancelTransfer,
  completeTransfer,
  diligenceOf,
  findTransfer,
  historyOf,
  shortcutsOf,
  updateTransfer,
} from './transfers.ts';

const REASONS: EnumerationItem[] = [
  { value: 'WRONG_RECEIVER', description: 'It would go to the wrong person' },
  { value: 'WRONG_AMOUNT', description: 'The amount is wrong' },
  { value: 'NOT_NEEDED', description: 'It isn’t needed anymore' },
  { value: 'SUSPECTED_SCAM', description: 'I think it’s a scam' },
];

function createProfile(customer: Customer) {
  const { home_address, phone_number } = customer.profile;
  if (!phone_number) throw displayDataError(400, 'PHONE_NUMBER_MISSING', '4102');
  if (!home_address?.address1) throw displayDataError(400, 'STREET_ADDRESS_MISSING', '4103');
  if (!/^\d{5}$/.test(home_address.postal_code ?? '')) {
    throw displayDataError(400, 'ADDRESS_FIELDS_INVALID', '579');
  }
  changeLater(customer, () => {
    bankingUserOf(customer).global_transfer = { profile_id: `abroad-${customer.userId}` };
  });
}

/** Only who is known to the provider may send. */
function requireProfile(customer: Customer) {
  if (!bankingUserOf(customer).global_transfer?.profile_id) throw typeError(403, 'NO_PROFILE');
}

export const globalTransferMayLack = [
  'countries.flag',
  'countries.phone_dial_codes',
  'countries.receive_currencies',
  'countries.fx_rates',
  'countries.is_popular',
  'fields.field_label',
  'fields.field_min',
  'fields.field_max',
  'fields.regex',
  'options.value',
  'discounts_applied',
  'transaction_fee_discount_id',
  'expected_payout_date',
  'monogram_color_name',
  'target_account_display_number',
  'consumer_transaction_history.status',
  'global_transfer_details.status_updated_at',
  'global_transfer_details.expected_delivery_date',
  'global_transfer_details.service_option_routing_name',
  'global_transfer_details.receiver_name',
  'global_transfer_details.destination_country_name',
  'global_transfer_details.send_amount',
  'global_transfer_details.receive_amount',
  'global_transfer_details.fx_rate',
];

export const globalTransferRoutes: Route[] = [
  get<GlobalTransferCountriesReply>(PATHS.COUNTRIES, () => ({
    countries: DESTINATIONS.map(toCountry),
  })),
  get<GlobalTransferCountryMetadata>(PATHS.COUNTRY_METADATA, ({ params }) => ({
    subdivisions: requireDestination(params.countryCode).subdivisions,
  })),
  get<{ currencies: GlobalTransferCurrency[] }>(PATHS.CURRENCIES, () => ({
    currencies: Object.entries(CURRENCY_NAMES).map(([code, name]) => ({ code, name })),
  })),
  get<GlobalTransferDepositFieldsReply>(PATHS.DEPOSIT_FIELDS, ({ query }) => ({
    fields: depositFieldsOf({
      destination_country_code: query.destination_country_code ?? '',
      service_option_code: query.service_option_code ?? '',
    }),
  })),
  get<GlobalTransferDiligenceReply>(PATHS.DILIGENCE, ({ customer, query }) => ({
    fields: diligenceOf(findTransfer(customer, query.global_transfer_id)),
  })),
  get<GlobalTransferShortcutsReply>(PATHS.SHORTCUTS, ({ customer }) => ({
    shortcuts: shortcutsOf(customer),
  })),
  get<GlobalTransferHistoryReply>(PATHS.HISTORY, ({ customer }) => ({
    consumer_transaction_history: historyOf(customer),
  })),
  get<{ reasons: EnumerationItem[] }>(PATHS.CANCELLATION_REASONS, () => ({ reasons: REASONS })),
  get<GlobalTransferSendLimits>(PATHS.LIMITS, ({ customer }) => limitsOf(customer)),
];

export const globalTransferCommands = [
  bankingCommand('START_GLOBAL_TRANSFER', ({ customer, body }) => {
    requireProfile(customer);
    return quote(customer, body);
  }),
  bankingCommand('UPDATE_GLOBAL_TRANSFER', ({ customer, body }) => updateTransfer(customer, body)),
  bankingCommand('COMPLETE_GLOBAL_TRANSFER', ({ customer, body }) =>
    completeTransfer(customer, body),
  ),
  bankingCommand('GLOBAL_TRANSFER_CREATE_CONSUMER_PROFILE', ({ customer }) =>
    createProfile(customer),
  ),
  bankingCommand('CANCEL_GLOBAL_TRANSFER', ({ customer, body }) =>
    cancelTransfer(customer, body.reference_number),
  ),
];
