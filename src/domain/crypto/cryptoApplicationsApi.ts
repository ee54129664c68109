import { type ApiRequest, type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { HALDEN_CRYPTO_APPLICATION_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { fillIn } from '@/core/api/fillIn';
import { forgetIfDeclined } from '@/core/enrollments/productsToCome';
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

const queries = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getCryptoApplications: build.query<CryptoApplicationsReply, void>({
      query: () => urlOf(CRYPTO_PATHS.APPLICATIONS),
      transformResponse: fillIn<CryptoApplicationsReply>({ applications: [] }),
      providesTags: tags,
      extraOptions,
    }),
    getCryptoApplication: build.query<CryptoApplication, ById>({
      query: ({ application_id }) => urlOf(CRYPTO_PATHS.APPLICATION, application_id),
      providesTags: tags,
      extraOptions,
      onQueryStarted: forgetIfDeclined('vantu_crypto', ({ state }) => state),
    }),
  }),
});

export const cryptoApplicationsApi = queries.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    /** Each answers with the application as it is then. */
    const command = <Args>(query: (args: Args) => ApiRequest) =>
      build.mutation<CryptoApplication, Args>({
        query: (args) => ({ method: 'POST', touches: tags, ...query(args) }),
        extraOptions,
      });
    return {
      createCryptoOnboardingApplication: command<void>(() => ({
        url: urlOf(CRYPTO_PATHS.APPLICATIONS),
        // The next pages find it in the list.
        mustShow: true,
        async isDone(store) {
          const list = await readNow(store, queries.endpoints.getCryptoApplications, undefined);
          const id = activeCryptoApplicationId(list);
          return id !== undefined && { reply: await read(store, id) };
        },
      })),
      submitCryptoOnboardingApplicationAgreements: command<CryptoAgreements>((body) => ({
        url: urlOf(CRYPTO_PATHS.APPLICATION_AGREEMENTS, body.application_id),
        body,
        async isDone(store, hasYes) {
          // Nothing shows it.
          if (hasYes) return true;
          const reply = await read(store, body.application_id);
          const { accepted_at } = body.tcs.accepted_tcs.zero_hash_tcs;
          return reply.accepted_tcs?.zero_hash_tcs?.accepted_at === accepted_at && { reply };
        },
      })),
      submitCryptoOnboardingApplication: command<ById>((body) => ({
        url: urlOf(CRYPTO_PATHS.APPLICATION_SUBMISSION, body.application_id),
        body,
        opens: () => ({ product: 'vantu_crypto' }),
        async isDone(store) {
          const reply = await read(store, body.application_id);
          return !['STARTED', 'ACCEPTED'].includes(reply.state) && { reply };
        },
      })),
    };
  },
});

export const {
  useGetCryptoApplicationQuery,
  useLazyGetCryptoApplicationQuery,
  useLazyGetCryptoApplicationsQuery,
  useCreateCryptoOnboardingApplicationMutation,
  useSubmitCryptoOnboardingApplicationAgreementsMutation,
  useSubmitCryptoOnboardingApplicationMutation,
} = cryptoApplicationsApi;
