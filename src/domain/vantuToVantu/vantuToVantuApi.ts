import {
  ASKED_ONCE,
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_USER_CONTACTS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import {
  CONTACT_PATHS,
  type ContactsReply,
  type FindUserReply,
  type VantuContact,
  type VantuToVantuStatusReply,
} from './endpoints';

type UserArgs = { userId: string };
export type StatusArgs = UserArgs & { vantuToVantuId: string };

const at = (path: string, { userId, ...params }: UserArgs) => ({
  url: `/${BANKING_BASE_URL}${path}`,
  params: { user_id: userId, ...params },
});

/** Callers tell the customer of a failure themselves. */
const extraOptions = { showErrorModal: false };

/** Who has chosen no other name goes by the first. */
const withName = (user: VantuContact): VantuContact => ({
  ...user,
  preferred_name: user.preferred_name || user.first_name,
});

const contactsAt = (path: string) => ({
  query: (args: UserArgs) => at(path, args),
  transformResponse: ({ contacts = [] }: Partial<ContactsReply>) => contacts.map(withName),
  extraOptions,
  // A payment makes its recipient a contact, too.
  providesTags: [
    BANKING_USER_CONTACTS_CACHE_TAG,
    BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  ] as const,
});

export const vantuToVantuApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getVantuToVantuStatus: build.query<VantuToVantuStatusReply, StatusArgs>({
      query: ({ userId, vantuToVantuId }) =>
        at(`/vantu-to-vantu/${encodeURIComponent(vantuToVantuId)}/status`, { userId }),
      extraOptions,
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
    }),

    getVantuToVantuUserContacts: build.query<VantuContact[], UserArgs>(
      contactsAt(CONTACT_PATHS.USER_CONTACTS),
    ),
    getVantuToVantuRecentContacts: build.query<VantuContact[], UserArgs>(
      contactsAt(CONTACT_PATHS.RECENT_CONTACTS),
    ),
    /** The one app user with this user name or this number ("+1" and ten digits), else null. */
    findVantuToVantuUser: build.query<VantuContact | null, UserArgs & { search: string }>({
      query: (args) => at(CONTACT_PATHS.FIND_USER, args),
      transformResponse: ({ user }: Partial<FindUserReply>) => (user ? withName(user) : null),
      extraOptions,
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const {
  useGetVantuToVantuStatusQuery,
  useGetVantuToVantuUserContactsQuery,
  useGetVantuToVantuRecentContactsQuery,
  useFindVantuToVantuUserQuery,
} = vantuToVantuApi;
