import { readMember } from '@/core/api/apiErrorPredicates';
import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { COMMAND, POST, PROFILE_BASE_URL } from '@/core/api/constants/generalConstants';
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
import type { ProfileUser } from './types';

addStrings({ commandThingDetails: 'your details' });

export type ProfileCopy = 'getProfileUser' | 'getProfileUserOnboarding';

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

/** Whether a copy that is read anew holds the edit. The back end may add to what it was sent. */
async function isRecorded(store: ApiStore, copies: ProfileCopy[], edit: Partial<ProfileUser>) {
  const { endpoints } = profileQueries;
  const held = copies.find((copy) => endpoints[copy].select()(store.getState()).data);
  const copy = held ?? copies[0];
  return copy !== undefined && contains(await readNow(store, endpoints[copy], undefined), edit);
}

const contains = (whole: unknown, part: unknown): boolean =>
  typeof part === 'object' && part !== null
    ? Object.entries(part).every(([key, value]) => contains(readMember(whole, key), value))
    : whole === part;

type Shown<Argument> = {
  /** What else shows the edit, beside the copies that it is written into. */
  touches: Tags;
  /** Whether it does. */
  isShown: (argument: Argument, store: ApiStore) => Promise<boolean>;
};

/** An endpoint that changes fields of the profile. It sends what it writes, unless it says otherwise. */
export const profileUpdate = <Argument>(
  path: string,
  copies: ProfileCopy[],
  fieldsOf: (argument: Argument) => Partial<ProfileUser>,
  bodyOf: (argument: Argument) => object = fieldsOf,
  shown?: Shown<Argument>,
) => ({
  query: (argument: Argument) => ({
    url: `/${PROFILE_BASE_URL}${path}`,
    method: 'PATCH',
    body: bodyOf(argument),
    touches: shown?.touches,
    thing: () => templateTs1('commandThingDetails'),
    isDone: async (store: ApiStore, hasYes: boolean) =>
      hasYes && shown
        ? shown.isShown(argument, store)
        : // A wrong tax id may have the right last digits.
          path !== PROFILE_PATHS.UPDATE_SSN && isRecorded(store, copies, fieldsOf(argument)),
  }),
  onQueryStarted: writeIntoCopies(fieldsOf, copies),
});

const BOTH: ProfileCopy[] = ['getProfileUserOnboarding', 'getProfileUser'];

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
  useProfileCommandVerifyAddressMutation,
} = profileMutations;
