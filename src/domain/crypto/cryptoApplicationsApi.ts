import { createSelector } from '@reduxjs/toolkit';
import { type ApiRequest, type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { HALDEN_CRYPTO_APPLICATION_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import type { RootState } from '@/core/store/rootReducer';
import {
  CRYPTO_BASE_URL,
  CRYPTO_PATHS,
  type CryptoAgreements,
  type CryptoApplication,
  type CryptoApplicationsReply,
} from './endpoints';

type ById = { application_id: string };

const urlOf = (path: string, id = '') =>
  `/${CRYPTO_BASE_URL}${path.replace(':applicationId', encodeURIComponent(id))}`;

const tags = [HALDEN_CRYPTO_APPLICATION_CACHE_TAG] as const;
/** The pages of the application say themselves what went wrong. */
const extraOptions = { showErrorModal: false };

const read = (store: ApiStore, application_id: string) =>
  readNow(store, queries.endpoints.getCryptoApplication, { application_id });

/** The first of the customer's applications that isn't over or under review. */
export const activeCryptoApplicationId = (list?: CryptoApplicationsReply) =>
  list?.applications.find(({ state }) => ['ACCEPTED', 'APPROVED', 'STARTED'].includes(state))
    ?.application_id;

export const pendingCryptoApplicationId = (list?: CryptoApplicationsReply) =>
  list?.applications.find(({ state }) => state === 'PENDING')?.application_id;

const queries = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getCryptoApplications: build.query<CryptoApplicationsReply, void>({
      query: () => urlOf(CRYPTO_PATHS.APPLICATIONS),
      providesTags: tags,
      extraOptions,
    }),
    getCryptoApplication: build.query<CryptoApplication, ById>({
      query: ({ application_id }) => urlOf(CRYPTO_PATHS.APPLICATION, application_id),
      providesTags: tags,
      extraOptions,
      onQueryStarted: (_, api) => keepInList(api),
    }),
  }),
});

type Started = {
  dispatch: ApiStore['dispatch'];
  getState: () => unknown;
  queryFulfilled: Promise<{ data: CryptoApplication }>;
};

/** The pages of the application go by the list, whichever request has brought the latest of one. */
async function keepInList({ dispatch, getState, queryFulfilled }: Started) {
  const answer = await queryFulfilled.catch(() => undefined);
  if (!answer) return;
  const { applications = [] } = getCryptoApplicationsSelect(getState() as RootState).data ?? {};
  const { application_id } = answer.data;
  const isKnown = applications.some((one) => one.application_id === application_id);
  const kept = isKnown
    ? applications.map((one) => (one.application_id === application_id ? answer.data : one))
    : [...applications, answer.data];
  await dispatch(
    queries.util.upsertQueryData('getCryptoApplications', undefined, { applications: kept }),
  );
}

/** Each command answers with the application as it is then, which is kept as if it had been read. */
async function keep(api: Started) {
  const answer = await api.queryFulfilled.catch(() => undefined);
  if (!answer) return;
  const { application_id } = answer.data;
  const { upsertQueryData } = queries.util;
  await api.dispatch(upsertQueryData('getCryptoApplication', { application_id }, answer.data));
  await keepInList(api);
}

export const cryptoApplicationsApi = queries.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const command = <Args>(query: (args: Args) => ApiRequest) =>
      build.mutation<CryptoApplication, Args>({
        query,
        extraOptions,
        onQueryStarted: (_, api) => keep(api),
      });
    return {
      createCryptoOnboardingApplication: command<void>(() => ({
        url: urlOf(CRYPTO_PATHS.APPLICATIONS),
        method: 'POST',
        async isDone(store) {
          const list = await readNow(store, queries.endpoints.getCryptoApplications, undefined);
          const id = activeCryptoApplicationId(list);
          return id !== undefined && { reply: await read(store, id) };
        },
      })),
      submitCryptoOnboardingApplicationAgreements: command<CryptoAgreements>(
        ({ application_id, ...body }) => ({
          url: urlOf(CRYPTO_PATHS.APPLICATION_AGREEMENTS, application_id),
          method: 'POST',
          body,
          async isDone(store) {
            const reply = await read(store, application_id);
            const { accepted_at } = body.tcs.accepted_tcs.zero_hash_tcs;
            return reply.accepted_tcs?.zero_hash_tcs?.accepted_at === accepted_at && { reply };
          },
        }),
      ),
      submitCryptoOnboardingApplication: command<ById>(({ application_id }) => ({
        url: urlOf(CRYPTO_PATHS.APPLICATION_SUBMISSION, application_id),
        method: 'POST',
        async isDone(store) {
          const reply = await read(store, application_id);
          return reply.state !== 'STARTED' && { reply };
        },
      })),
    };
  },
});

export const {
  useGetCryptoApplicationQuery,
  useLazyGetCryptoApplicationQuery,
  useLazyGetCryptoApplicationsQuery,
} = queries;
export const {
  useCreateCryptoOnboardingApplicationMutation,
  useSubmitCryptoOnboardingApplicationAgreementsMutation,
  useSubmitCryptoOnboardingApplicationMutation,
} = cryptoApplicationsApi;

export const getCryptoApplicationsSelect =
  queries.endpoints.getCryptoApplications.select(undefined);

export const getCryptoApplicationSelect = (state: RootState, application_id: string) =>
  queries.endpoints.getCryptoApplication.select({ application_id })(state).data;

export const selectActiveApplicationId = createSelector(
  (state: RootState) => getCryptoApplicationsSelect(state).data,
  activeCryptoApplicationId,
);

export const selectCryptoApplication = (state: RootState): CryptoApplication | undefined => {
  const id = selectActiveApplicationId(state);
  return id === undefined ? undefined : getCryptoApplicationSelect(state, id);
};

export const selectCryptoApplicationTermsAndConditions = (state: RootState) =>
  selectCryptoApplication(state)?.accepted_tcs;
