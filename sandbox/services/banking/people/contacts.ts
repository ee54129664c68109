import {
  CONTACT_PATHS,
  type ContactsReply,
  type FindUserReply,
  type VantuContact,
} from '../../../../src/domain/vantuToVantu/endpoints.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { type AppUser, appUsers, findAppUser, lastPaymentsOf } from './appUsers.ts';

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

const contactsOf = (customer: Customer) =>
  appUsers
    .map((user) => asSeenBy(customer, user))
    .filter((contact) => contact.phone_number || contact.last_transacted_datetime);

export const contactRoutes: Route[] = [
  get<ContactsReply>(CONTACT_PATHS.USER_CONTACTS, ({ customer }) => ({
    contacts: contactsOf(customer),
  })),
  get<ContactsReply>(CONTACT_PATHS.RECENT_CONTACTS, ({ customer }) => ({
    contacts: contactsOf(customer).filter((contact) => contact.last_transacted_datetime),
  })),
  get<FindUserReply>(CONTACT_PATHS.FIND_USER, ({ customer, query: { search = '' } }) => {
    const user = findAppUser(search) ?? appUsers.find((each) => each.phone_number === search);
    return { user: user ? asSeenBy(customer, user) : null };
  }),
];
