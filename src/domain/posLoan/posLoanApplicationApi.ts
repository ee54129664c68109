import { ASKED_ONCE } from '@/core/api/constants/generalConstants';
import {
  HALDEN_POS_LOAN_PAYMENT_METHODS_CACHE_TAG,
  POS_LOAN_BASE_URL,
} from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { fillIn } from '@/core/api/fillIn';
import type { AppDispatch } from '@/core/store/createStore';
import type { PosLoanFinancialDevice } from '../transfers/accounts/posLoanFinancialDevice';
import { type ProfileValues, toProfile, withAnswers } from './applicationsProfile';
import {
  POS_LOAN_APPLICATION_PATHS as PATHS,
  type PosLoanApplication,
  type PosLoanApplicationsProfile,
  type PosLoanBarcode,
  type PosLoanPrefill,
  type PosLoanReply,
  PosLoanState,
} from './endpoints';
import { noteAnswer } from './loanTaking';
import { posLoanOnboardingLogger as logger } from './posLoanOnboardingLogger';

export type PosLoanKey = { posLoanId: string };

export const posLoanUrl = (path: string, { posLoanId = '' }: Partial<PosLoanKey> = {}) =>
  `/${POS_LOAN_BASE_URL}${path.replace(':posLoanId', encodeURIComponent(posLoanId))}`;

/** The pages of an application replace each other, and each reads what another has loaded. */
const keepUnusedDataFor = 2 * 60 * 60;

/** Every step of the application says itself what went wrong and what to do. */
const extraOptions = { showErrorModal: false };

/** Notes how a read ended, whoever asked for it. */
const noteEnding =
  (level: 'debug' | 'info', success: string, failure: string) =>
  ({ posLoanId }: PosLoanKey, { queryFulfilled }: { queryFulfilled: Promise<unknown> }) =>
    queryFulfilled.then(
      () => logger[level](`Pay Later Onboarding - Success - ${success}`),
      () => logger.error(`Pay Later Onboarding - Failure - ${failure}`, { posLoanId }),
    );

/** Nobody waits for what is done with an answer besides, so that a failure there is only noted. */
export const noteUnkept = (asked: string, error: unknown) =>
  logger.error(`Pay Later Onboarding - Failure - Error ${asked} onQueryStarted`, { error });

/** A loan that somebody applies for at a partner's: what is known of it. */
export const posLoanApplicationApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getPosLoan: build.query<PosLoanReply, PosLoanKey>({
      query: (loan) => posLoanUrl(PATHS.APPLICATION, loan),
      keepUnusedDataFor,
      extraOptions,
      async onQueryStarted({ posLoanId }, { dispatch, queryFulfilled }) {
        const reply = await queryFulfilled.catch(() => undefined);
        if (!reply) return;
        try {
          dispatch(noteAnswer(posLoanId, reply.data.application));
          await keepCorrection(reply.data.application, dispatch);
        } catch (error) {
          noteUnkept('getting pos loan', error);
        }
      },
      providesTags: ASKED_ONCE,
    }),
    getPosLoanApplicationsProfile: build.query<PosLoanApplicationsProfile, PosLoanKey>({
      query: (loan) => posLoanUrl(PATHS.PROFILE, loan),
      keepUnusedDataFor,
      extraOptions,
      onQueryStarted: noteEnding('debug', 'Get Application Profile', 'Get Application Profile'),
      providesTags: ASKED_ONCE,
    }),
    getPosLoanPaymentMethods: build.query<
      { payment_methods: PosLoanFinancialDevice[] },
      PosLoanKey
    >({
      query: (loan) => posLoanUrl(PATHS.PAYMENT_METHODS, loan),
      transformResponse: fillIn<{ payment_methods: PosLoanFinancialDevice[] }>({
        payment_methods: [],
      }),
      providesTags: (_methods, _error, { posLoanId: id }) => [
        { type: HALDEN_POS_LOAN_PAYMENT_METHODS_CACHE_TAG, id },
      ],
      keepUnusedDataFor,
      extraOptions,
      onQueryStarted: noteEnding(
        'info',
        'POS Loan payment methods retrieved',
        'Failed to get POS Loan payment methods',
      ),
    }),
    getPosLoanPrefillData: build.query<PosLoanPrefill, PosLoanKey>({
      query: (loan) => posLoanUrl(PATHS.PREFILL, loan),
      extraOptions,
      providesTags: ASKED_ONCE,
    }),
    getPosLoanBarcode: build.query<PosLoanBarcode, { accountId: string }>({
      query: ({ accountId }) =>
        `/${POS_LOAN_BASE_URL}${PATHS.BARCODE.replace(':accountId', encodeURIComponent(accountId))}`,
      extraOptions,
      providesTags: ASKED_ONCE,
    }),
    /** What the applicant could get for another amount. */
    getPOSLoanByPOSLoanIdRequestedAmount: build.query<
      PosLoanReply,
      PosLoanKey & { requestedAmount: number }
    >({
      query: ({ requestedAmount, ...loan }) => ({
        url: posLoanUrl(PATHS.OFFERS, loan),
        params: { requested_amount: requestedAmount },
      }),
      extraOptions,
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const {
  useGetPosLoanQuery,
  useLazyGetPosLoanQuery,
  useLazyGetPosLoanApplicationsProfileQuery,
  useGetPosLoanPaymentMethodsQuery,
  useLazyGetPosLoanPaymentMethodsQuery,
  useGetPosLoanPrefillDataQuery,
  useGetPosLoanBarcodeQuery,
  useGetPOSLoanByPOSLoanIdRequestedAmountQuery,
} = posLoanApplicationApi;

/** What the applicant has to correct takes the place of what was known of them. */
export async function keepCorrection(application: PosLoanApplication, dispatch: AppDispatch) {
  const { application_id: posLoanId, data_correction_profile: correction, state } = application;
  if (state !== PosLoanState.DataCorrectionStepup || !correction) return;
  const profile = toProfile(correction);
  const { upsertQueryData } = posLoanApplicationApi.util;
  await dispatch(upsertQueryData('getPosLoanApplicationsProfile', { posLoanId }, profile));
}

/** What was just answered shows on all pages, and decides which comes next. */
export const keepAnswers = (loan: PosLoanKey, answers: ProfileValues) =>
  posLoanApplicationApi.util.updateQueryData('getPosLoanApplicationsProfile', loan, (profile) =>
    withAnswers(profile, answers),
  );
