import {
  CONTACT_PATHS,
  type ContactsReply,
  type FindUserReply,
  type VantuContact,
} from '../../../../src/domain/vantuToVantu/endpoints.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { type CustomerCall, get, type Route } from '../../../framework/route.ts';
import { type AppUser, appUsersAmong, findAppUser, lastPaymentsOf } from './appUsers.ts';

/** The numbers in the customer's address book, as of the last sync. */
export const syncedNumbersOf = perCustomer((_: Customer) => new Set<string>());

/** Nobody learns a number here that they don't have. */
function asSeenBy(customer: Customer, { phone_number, ...user }: AppUser): VantuContact {
  const hasNumber = syncedNumbersOf(customer).has(phone_number);
  return {
    ...user,
    phone_number: hasNumber ? phone_number : undefined,
    last_transacted_datetime: lastPaymentsOf(customer).get(user.username),
  };
}

const othersThan = ({ state, customer }: CustomerCall) =>
  state.customers.filter((each) => each !== customer);

const contactsFor = (call: CustomerCall) =>
  appUsersAmong(othersThan(call))
    .map((user) => asSeenBy(call.customer, user))
    .filter((contact) => contact.phone_number || contact.last_transacted_datetime);

export const contactsMayLack = ['last_transacted_datetime', 'has_recently_registered'];

export const contactRoutes: Route[] = [
  get<ContactsReply>(CONTACT_PATHS.USER_CONTACTS, (call) => ({
    contacts: contactsFor(call),
  })),
  get<ContactsReply>(CONTACT_PATHS.RECENT_CONTACTS, (call) => ({
    contacts: contactsFor(call).filter((contact) => contact.last_transacted_datetime),
  })),
  get<FindUserReply>(CONTACT_PATHS.FIND_USER, (call) => {
    const user = findAppUser(othersThan(call), call.query.search ?? '');
    return { user: user ? asSeenBy(call.customer, user) : null };
  }),
];
