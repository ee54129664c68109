import { readMember } from '@/core/api/apiErrorPredicates';
import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  AUTHENTICATION_USER_CACHE_TAG,
  BANKING_USER_CACHE_TAG,
  COMMAND,
  POST,
  PROFILE_BASE_URL,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { AppDispatch } from '@/core/store/createStore';
import type { Tags } from '@/core/store/readAnew';
import { addStrings } from '@/core/strings/stringTable';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type AddressVerificationRequest,
  type AddressVerificationResponse,
  PROFILE_PATHS,
  VERIFY_ADDRESS_COMMAND,
} from './endpoints';
import { profileQueries } from './profileQueries';
import type { ApplicationAddress, ProfileUser } from './types';

addStrings({ commandThingDetails: 'your details' });

type ProfileCopy = 'getProfileUser' | 'getProfileUserOnboarding';

type Request = { dispatch: AppDispatch; queryFulfilled: Promise<unknown> };

const AFRESH = { forceRefetch: true, subscribe: false };

/**
 * Shows an edit in the cached copies before the back end answers, and takes exactly that edit back
 * when the request fails. The back end may have made it all the same, so the copy is then read again.
 * A copy that was never read stays unread.
 */
const writeIntoCopies =
  <Argument>(fieldsOf: (argument: Argument) => Partial<ProfileUser>, copies: ProfileCopy[]) =>
  async (argument: Argument, { dispatch, queryFulfilled }: Request) => {
    const edits = copies.map((copy) => ({
      copy,
      ...dispatch(
        profileQueries.util.updateQueryData(copy, undefined, (profile) => {
          Object.assign(profile, fieldsOf(argument));
        }),
      ),
    }));
    try {
      await queryFulfilled;
    } catch {
      for (const { copy, patches, undo } of edits) {
        undo();
        if (patches.length) {
          void dispatch(profileQueries.endpoints[copy].initiate(undefined, AFRESH));
        }
      }
    }
  };

/**
 * Whether a copy that is read anew holds the edit. The back end may add to what it was sent. After its yes, a sign-up
 * goes on with the copy that it has written into; pages of the account show the other.
 */
async function isRecorded(
  store: ApiStore,
  copies: ProfileCopy[],
  edit: Partial<ProfileUser>,
  hasYes: boolean,
) {
  const { endpoints } = profileQueries;
  const looked = hasYes ? ACCOUNT : copies;
  const held = looked.find((copy) => endpoints[copy].select()(store.getState()).data);
  if (hasYes && !held) return true;
  const copy = held ?? copies[0];
  return copy !== undefined && contains(await readNow(store, endpoints[copy], undefined), edit);
}

const contains = (whole: unknown, part: unknown): boolean =>
  typeof part === 'object' && part !== null
    ? Object.entries(part).every(([key, value]) => contains(readMember(whole, key), value))
    : // Banks write addresses in capitals, too.
      `${whole}`.toUpperCase() === `${part}`.toUpperCase();

/** An endpoint that changes fields of the profile. It sends what it writes, unless it says otherwise. */
const profileUpdate = <Argument>(
  path: string,
  copies: ProfileCopy[],
  fieldsOf: (argument: Argument) => Partial<ProfileUser>,
  bodyOf: (argument: Argument) => object = fieldsOf,
  touches?: Tags,
) => ({
  query: (argument: Argument) => ({
    url: `/${PROFILE_BASE_URL}${path}`,
    method: 'PATCH',
    body: bodyOf(argument),
    touches,
    thing: () => templateTs1('commandThingDetails'),
    isDone: async (store: ApiStore, hasYes: boolean) =>
      // A wrong tax id may have the right last digits.
      path !== PROFILE_PATHS.UPDATE_SSN && isRecorded(store, copies, fieldsOf(argument), hasYes),
  }),
  onQueryStarted: writeIntoCopies(fieldsOf, copies),
});

const BOTH: ProfileCopy[] = ['getProfileUserOnboarding', 'getProfileUser'];
const ONBOARDING: ProfileCopy[] = ['getProfileUserOnboarding'];
const ACCOUNT: ProfileCopy[] = ['getProfileUser'];

/** An empty second line is left out. */
const tidy = ({ address2, ...address }: ApplicationAddress): ApplicationAddress =>
  address2 ? { ...address, address2 } : address;

/** The checking account has a copy of its own, and the profile's may not be written into. */
const addressUpdate = (
  path: string,
  copies: ProfileCopy[],
  field: 'home_address' | 'mailing_address',
) =>
  profileUpdate(
    path,
    copies,
    (address: ApplicationAddress) => ({ [field]: tidy(address) }),
    tidy,
    copies === ONBOARDING
      ? [BANKING_USER_CACHE_TAG, AUTHENTICATION_USER_CACHE_TAG]
      : [BANKING_USER_CACHE_TAG],
  );

export const profileMutations = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    updateProfileUserOnboardingEmail: build.mutation<void, { email: string }>(
      profileUpdate(PROFILE_PATHS.UPDATE_EMAIL, BOTH, ({ email }) => ({ email })),
    ),
    updateProfileUserOnboardingName: build.mutation<void, { firstName: string; lastName: string }>(
      profileUpdate(PROFILE_PATHS.UPDATE_NAME, BOTH, ({ firstName, lastName }) => ({
        first_name: firstName,
        last_name: lastName,
      })),
    ),
    updateProfileUserOnboardingDOB: build.mutation<void, { dob: string }>(
      profileUpdate(PROFILE_PATHS.UPDATE_DOB, BOTH, ({ dob }) => ({ dob })),
    ),
    /** Takes the whole tax id, of which the app keeps the last four digits only. */
    updateProfileUserOnboardingSSN: build.mutation<void, { ssn: string }>(
      profileUpdate(
        PROFILE_PATHS.UPDATE_SSN,
        BOTH,
        ({ ssn }) => ({ last_four_ssn: ssn.slice(-4) }),
        ({ ssn }) => ({ ssn }),
      ),
    ),
    updateProfileUserOnboardingSSNLast4: build.mutation<void, { ssnLastFour: string }>(
      profileUpdate(PROFILE_PATHS.UPDATE_SSN_LAST_FOUR, BOTH, ({ ssnLastFour }) => ({
        last_four_ssn: ssnLastFour,
      })),
    ),
    updateProfileUserOnboardingIncome: build.mutation<void, { annualIncomeDollars: number }>(
      profileUpdate(PROFILE_PATHS.UPDATE_INCOME, BOTH, ({ annualIncomeDollars }) => ({
        annual_income_dollars: annualIncomeDollars,
      })),
    ),

    updateProfileUserOpenHomeAddress: build.mutation<void, ApplicationAddress>(
      addressUpdate(PROFILE_PATHS.UPDATE_OPEN_HOME_ADDRESS, BOTH, 'home_address'),
    ),
    updateProfileUserOpenMailingAddress: build.mutation<void, ApplicationAddress>(
      addressUpdate(PROFILE_PATHS.UPDATE_OPEN_MAILING_ADDRESS, ONBOARDING, 'mailing_address'),
    ),
    updateProfileUserRestrictedHomeAddress: build.mutation<void, ApplicationAddress>(
      addressUpdate(PROFILE_PATHS.UPDATE_RESTRICTED_HOME_ADDRESS, ACCOUNT, 'home_address'),
    ),
    updateProfileUserRestrictedMailingAddress: build.mutation<void, ApplicationAddress>(
      addressUpdate(PROFILE_PATHS.UPDATE_RESTRICTED_MAILING_ADDRESS, ACCOUNT, 'mailing_address'),
    ),

    profileCommandVerifyAddress: build.mutation<
      AddressVerificationResponse,
      AddressVerificationRequest
    >({
      query: (request) => ({
        url: `/${PROFILE_BASE_URL}/${COMMAND}`,
        method: POST,
        body: { command_name: VERIFY_ADDRESS_COMMAND, ...request },
      }),
      // Flows say beside the address what is wrong with it, or go on without the check.
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const {
  useUpdateProfileUserOnboardingEmailMutation,
  useUpdateProfileUserOnboardingNameMutation,
  useUpdateProfileUserOnboardingDOBMutation,
  useUpdateProfileUserOnboardingSSNMutation,
  useUpdateProfileUserOnboardingSSNLast4Mutation,
  useUpdateProfileUserOnboardingIncomeMutation,
  useUpdateProfileUserOpenHomeAddressMutation,
  useUpdateProfileUserOpenMailingAddressMutation,
  useUpdateProfileUserRestrictedHomeAddressMutation,
  useUpdateProfileUserRestrictedMailingAddressMutation,
  useProfileCommandVerifyAddressMutation,
} = profileMutations;
