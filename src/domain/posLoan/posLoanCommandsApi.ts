/*
 * Adds the mutations of a loan application to `posLoanApplicationApi`, so that commands and reads
 * share one cache. Many requests carry an `isDone` check, which reads what the server has now and
 * can give a reply where the command's own got lost. After a success `keepApplication` writes the
 * returned application into the `getPosLoan` entry, and `keepMethod` puts an added account or card
 * at the head of the cached payment methods. A failed command leaves both entries as they were.
 * Accepting a loan also reports to `noteTaking`, before the cached application is replaced.
 */
import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  HALDEN_PAY_LATER_LOANS_OVERVIEW_CACHE_TAG,
  HALDEN_PAY_LATER_PURCHASE_POWER_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { IDEMPOTENCY_KEY_HEADER } from '@/core/api/constants/headers';
import { addCardThroughVault, type VaultSubmission } from '@/core/cardData/sendThroughVault';
import { hashSHA256HexEncodingSynchronous } from '@/core/encryption/hashSHA256';
import type { AppDispatch } from '@/core/store/createStore';
import type { RootState } from '@/core/store/rootReducer';
import { createUuid } from '@/platform/createUuid';
import {
  getPosLoanFinancialDeviceId,
  type PosLoanFinancialDevice,
} from '../transfers/accounts/posLoanFinancialDevice';
import {
  type AcceptPosLoanBody,
  BEGUN_STATES,
  type CardDeclinedReply,
  type CreatePosLoanBody,
  type LinkPosLoanBankAccountBody,
  type LinkPosLoanBankAccountReply,
  POS_LOAN_APPLICATION_PATHS as PATHS,
  type PosLoanApplicant,
  type PosLoanApplication,
  type PosLoanReply,
  PosLoanState,
  type SelectOfferReply,
  type SubmitPosLoanBody,
} from './endpoints';
import { noteAnswer, noteTaking } from './loanTaking';
import {
  keepCorrection,
  noteUnkept,
  type PosLoanKey,
  posLoanApplicationApi,
  posLoanUrl,
} from './posLoanApplicationApi';

type Loan = PosLoanKey;

/** Every step of the application says itself what went wrong and what to do. */
const extraOptions = { showErrorModal: false };

/** The same press sent twice by the network is done once; another press is another command. */
const withKey = (...content: string[]) => ({
  [IDEMPOTENCY_KEY_HEADER]: hashSHA256HexEncodingSynchronous(content.join('')) ?? createUuid(),
});

/** Goes on with the application as it stands, where the command's own reply got lost. */
const isNoLonger =
  (loan: Loan, ...states: PosLoanState[]) =>
  async (store: ApiStore) => {
    // The states given are those in which the command has yet to take effect. `startPosLoan` gives
    // `Open`: an application still in `Open` yields `false`, while one in another state yields `{
    // reply }`, which stands in for the lost answer.
    const reply = await readNow(store, posLoanApplicationApi.endpoints.getPosLoan, loan);
    return !states.includes(reply.application.state) && { reply };
  };

/**
 * The part of RTK Query's `onQueryStarted` argument that `keepApplication` needs. `application` is
 * optional because the reply to a declined card has none.
 */
type Command = {
  dispatch: AppDispatch;
  queryFulfilled: Promise<{ data: { application?: PosLoanApplication } }>;
};

/** The newest application is what every page reads, and with it what its applicant has to correct. */
async function keepApplication(
  { posLoanId }: Partial<Loan>,
  { dispatch, queryFulfilled }: Command,
) {
  // A failed command ends here as `undefined`. Without the catch, its rejection would surface a
  // second time out of `onQueryStarted`.
  const reply = await queryFulfilled.catch(() => undefined);
  if (!reply) return;
  const { application } = reply.data;
  if (!application) {
    // A refused card leaves the application as it was.
    dispatch(noteAnswer(posLoanId));
    return;
  }
  // The id comes from the reply, since `createPosLoanApplication` passes `{}` and has none before.
  // The key must hold `posLoanId` alone, as RTK Query makes the cache entry from the whole
  // argument and the selectors look it up in that shape.
  const loan = { posLoanId: application.application_id };
  const { upsertQueryData } = posLoanApplicationApi.util;
  // An upsert also makes an entry where none exists, as after creating an application;
  // `updateQueryData` would do nothing then. It is awaited so that the application is stored
  // before its corrections are dealt with.
  await dispatch(upsertQueryData('getPosLoan', loan, { application }));
  await keepCorrection(application, dispatch);
}

/** What was just added can pay on the next page; a list that is read now may not have it yet. */
const keepMethod =
  ({ posLoanId }: Loan, added: PosLoanFinancialDevice) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { endpoints, util } = posLoanApplicationApi;
    // Looks only at the cache and sends nothing. Where no list was read yet, `data` is undefined
    // and the new list holds the added method alone.
    const { data } = endpoints.getPosLoanPaymentMethods.select({ posLoanId })(getState());
    const id = getPosLoanFinancialDeviceId(added);
    // A method that is already listed is replaced, not doubled: adding b to [a, b] gives [b, a],
    // with b as the reply describes it.
    const others = (data?.payment_methods ?? []).filter(
      (device) => getPosLoanFinancialDeviceId(device) !== id,
    );
    return dispatch(
      util.upsertQueryData(
        'getPosLoanPaymentMethods',
        { posLoanId },
        { payment_methods: [added, ...others] },
      ),
    );
  };

const readMethods = async (loan: Loan, store: ApiStore) =>
  (await readNow(store, posLoanApplicationApi.endpoints.getPosLoanPaymentMethods, loan))
    .payment_methods;

/** All that changes an application. */
export const posLoanCommandsApi = posLoanApplicationApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    createPosLoanApplication: build.mutation<PosLoanReply, CreatePosLoanBody>({
      // `withKey` hashes a new uuid along with the body, so two presses with equal content still
      // get different keys. There is no `isDone`, because the application can't be looked up
      // before the reply has named its id.
      query: (body) => ({
        url: posLoanUrl(PATHS.APPLICATIONS),
        method: 'POST',
        body,
        headers: withKey(JSON.stringify(body), createUuid()),
      }),
      extraOptions,
      onQueryStarted: (_, api) => keepApplication({}, api),
    }),
    startPosLoan: build.mutation<PosLoanReply, Loan & { idToken?: string }>({
      // `idToken` is split off so that `loan` is the bare key. Left in, it would become part of
      // the `getPosLoan` cache key and the check would read under another entry.
      query: ({ idToken, ...loan }) => ({
        url: posLoanUrl(PATHS.START, loan),
        method: 'POST',
        body: { id_token: idToken },
        isDone: isNoLonger(loan, PosLoanState.Open),
      }),
      extraOptions,
      onQueryStarted: keepApplication,
    }),
    submitPosLoanApplication: build.mutation<PosLoanReply, Loan & SubmitPosLoanBody>({
      // The states in `BEGUN_STATES` count as not yet submitted, so only an application beyond
      // them can stand in for a lost reply.
      query: ({ posLoanId, ...body }) => ({
        url: posLoanUrl(PATHS.SUBMIT, { posLoanId }),
        method: 'PATCH',
        body,
        headers: withKey(createUuid(), JSON.stringify(body.applicant), posLoanId),
        isDone: isNoLonger({ posLoanId }, ...BEGUN_STATES),
      }),
      extraOptions,
      // `keepApplication` has already absorbed a failed request. What reaches this catch is a
      // failure to store the result, which is noted apart from the outcome of the mutation.
      onQueryStarted: (loan, api) =>
        keepApplication(loan, api).catch((error) => noteUnkept('submitting pos loan', error)),
    }),
    submitPosLoanDataCorrection: build.mutation<
      PosLoanReply,
      Loan & { applicant: PosLoanApplicant }
    >({
      // An application that still waits in `DataCorrectionStepup` doesn't prove that the
      // correction arrived, so that state is added to those that yield no reply.
      query: ({ posLoanId, applicant }) => ({
        url: posLoanUrl(PATHS.DATA_CORRECTION, { posLoanId }),
        method: 'POST',
        body: { applicant },
        headers: withKey(createUuid(), JSON.stringify(applicant), posLoanId),
        isDone: isNoLonger({ posLoanId }, ...BEGUN_STATES, PosLoanState.DataCorrectionStepup),
      }),
      extraOptions,
      onQueryStarted: (loan, api) =>
        keepApplication(loan, api).catch((error) =>
          noteUnkept('submitting pos loan data correction', error),
        ),
    }),
    submitPosLoanEmailOTP: build.mutation<PosLoanReply | CardDeclinedReply, Loan & { otp: string }>(
      {
        // While the application is in `EmailOTPStepup`, the code counts as not yet taken. The
        // reply may be that of a declined card, without an application; `keepApplication` then
        // only passes the loan's id to `noteAnswer`.
        query: ({ otp, ...loan }) => ({
          url: posLoanUrl(PATHS.EMAIL_CODE, loan),
          method: 'POST',
          body: { otp },
          isDone: isNoLonger(loan, ...BEGUN_STATES, PosLoanState.EmailOTPStepup),
        }),
        extraOptions,
        onQueryStarted: keepApplication,
      },
    ),
    resendPosLoanEmailOTP: build.mutation<PosLoanReply, Loan>({
      query: (loan) => ({ url: posLoanUrl(PATHS.EMAIL_CODE_RESEND, loan), method: 'POST' }),
      extraOptions,
      onQueryStarted: keepApplication,
    }),
    submitPosLoanSmsOTP: build.mutation<PosLoanReply | CardDeclinedReply, Loan & { otp: string }>({
      query: ({ otp, ...loan }) => ({
        url: posLoanUrl(PATHS.SMS_CODE, loan),
        method: 'POST',
        body: { otp },
        isDone: isNoLonger(loan, ...BEGUN_STATES, PosLoanState.SmsOTPStepup),
      }),
      extraOptions,
      onQueryStarted: keepApplication,
    }),
    resendPosLoanSmsOTP: build.mutation<PosLoanReply, Loan>({
      query: (loan) => ({ url: posLoanUrl(PATHS.SMS_CODE_RESEND, loan), method: 'POST' }),
      extraOptions,
      onQueryStarted: keepApplication,
    }),
    selectOffer: build.mutation<SelectOfferReply, Loan & { offerId: string }>({
      query: ({ offerId, ...loan }) => ({
        url: posLoanUrl(PATHS.SELECT_OFFER, loan),
        method: 'PUT',
        body: { offer_id: offerId },
        // The choice shows in the selected id, not in the state. With offer a selected and b asked
        // for, the check stays `false` until the application names b.
        async isDone(store) {
          const reply = await readNow(store, posLoanApplicationApi.endpoints.getPosLoan, loan);
          return reply.application.selected_offer_id === offerId && { reply };
        },
      }),
      extraOptions,
      onQueryStarted: keepApplication,
    }),
    /** Takes the loan. */
    acceptPosLoan: build.mutation<PosLoanReply | CardDeclinedReply, Loan & AcceptPosLoanBody>({
      query: ({ posLoanId, payment_method, autopay_enabled }) => {
        // Only these two fields are sent, whatever else the argument holds, and the same object
        // goes into the hash and the request.
        const body = { payment_method, autopay_enabled };
        // `Approved` is the state from which a loan is accepted, so it has to count as still
        // waiting. Without it, a lost request would pass for an accepted loan.
        const isOver = isNoLonger({ posLoanId }, ...BEGUN_STATES, PosLoanState.Approved);
        return {
          url: posLoanUrl(PATHS.ACCEPT, { posLoanId }),
          method: 'POST',
          body,
          headers: withKey(JSON.stringify(body), posLoanId, createUuid()),
          touches: [
            HALDEN_PAY_LATER_LOANS_OVERVIEW_CACHE_TAG,
            HALDEN_PAY_LATER_PURCHASE_POWER_CACHE_TAG,
          ],
          // A refused card is a yes, too, after which the loan can be accepted with another.
          isDone: async (store, hasYes) => hasYes || isOver(store),
        };
      },
      extraOptions,
      async onQueryStarted(loan, api) {
        const { posLoanId } = loan;
        const shown = posLoanApplicationApi.endpoints.getPosLoan.select({ posLoanId });
        const { data } = shown(api.getState());
        // Has to come before `keepApplication`: `data` is the application as it was shown before
        // the answer, and the promise is handed over while the request is still under way. It
        // isn't awaited, so storing the reply doesn't wait for it.
        void api.dispatch(noteTaking(posLoanId, api.queryFulfilled, data?.application));
        await keepApplication(loan, api);
      },
    }),
    /** The applicant has read that their credit file holds a fraud alert. */
    ackPosLoanFacta: build.mutation<PosLoanReply, Loan>({
      // Both fraud alert states wait for this same acknowledgement, so neither can stand in for a
      // reply.
      query: (loan) => ({
        url: posLoanUrl(PATHS.FACTA, loan),
        method: 'POST',
        isDone: isNoLonger(
          loan,
          ...BEGUN_STATES,
          PosLoanState.FactaMatchStepup,
          PosLoanState.FactaMismatchStepup,
        ),
      }),
      extraOptions,
      onQueryStarted: keepApplication,
    }),
    linkPosLoanManualAccount: build.mutation<
      LinkPosLoanBankAccountReply,
      Loan & Omit<LinkPosLoanBankAccountBody, 'pos_loan_id'>
    >({
      // The loan's id goes into the path and, under its other name, into the body. `satisfies`
      // makes the compiler check that the two parts together form a whole body.
      query: ({ posLoanId, ...body }) => ({
        url: posLoanUrl(PATHS.BANK_ACCOUNT, { posLoanId }),
        method: 'POST',
        body: { pos_loan_id: posLoanId, ...body } satisfies LinkPosLoanBankAccountBody,
        async isDone(store, hasYes) {
          // The reply has the account, or says why it can't pay.
          if (hasYes) return true;
          // Listed methods are matched by the end of the number alone: 12345678 is looked for as
          // 5678.
          const lastFour = body.account_number.slice(-4);
          const methods = await readMethods({ posLoanId }, store);
          const reply = methods.find((method) => method.account_number_last_4 === lastFour);
          return reply !== undefined && { reply };
        },
        touches: [],
      }),
      extraOptions,
      // `touches` names no tags, as the list is written here directly. A reply without
      // `device_type` is the one that says why the account can't pay, and it must not enter the
      // list.
      async onQueryStarted(loan, { dispatch, queryFulfilled }) {
        const reply = (await queryFulfilled.catch(() => undefined))?.data;
        if (reply && 'device_type' in reply) await dispatch(keepMethod(loan, reply));
      },
    }),
    /** Gives the id of the new card. */
    addPosLoanCard: build.mutation<string, Loan & { submit: VaultSubmission }>({
      async queryFn({ submit, posLoanId }, api) {
        // The result carries only an id, so the callback below leaves the whole device here for
        // `keepMethod`.
        let card: PosLoanFinancialDevice | undefined;
        const result = await addCardThroughVault(
          {
            touches: [],
            // Ids are made by the same function that `keepMethod` compares with, so both mean the
            // same card.
            readIds: async (store) =>
              (await readMethods({ posLoanId }, store)).map(getPosLoanFinancialDeviceId),
          },
          api,
          async () => {
            const reply = await submit();
            card = reply.body as PosLoanFinancialDevice | undefined;
            return reply;
          },
        );
        // The cast above checks nothing at run time, so `device_type` tells whether the body is a
        // device. Without one the result is still returned, and the cached list stays as it was.
        if (card?.device_type && !result.error) {
          await (api.dispatch as AppDispatch)(keepMethod({ posLoanId }, card));
        }
        return result;
      },
    }),
    deleteRecoverableRejection: build.mutation<void, Loan>({
      query: (loan) => ({
        url: posLoanUrl(PATHS.RECOVERABLE_REJECTION, loan),
        method: 'DELETE',
        async isDone(store) {
          const reply = await readNow(store, posLoanApplicationApi.endpoints.getPosLoan, loan);
          return !reply.application.funding_source_rejection;
        },
      }),
      extraOptions,
      // The reply is empty, so there is no application for `keepApplication` to store. The cached
      // one is edited instead, and only after a success; after a failure the rejection stays on
      // show.
      async onQueryStarted(loan, { dispatch, queryFulfilled }) {
        if (!(await queryFulfilled.catch(() => undefined))) return;
        const { updateQueryData } = posLoanApplicationApi.util;
        dispatch(
          updateQueryData('getPosLoan', loan, ({ application }) => {
            // Immer hands over a draft, so this assignment makes a new cached object and leaves
            // the old one unchanged.
            application.funding_source_rejection = undefined;
          }),
        );
      },
    }),
  }),
});

export const {
  useCreatePosLoanApplicationMutation,
  useStartPosLoanMutation,
  useSubmitPosLoanApplicationMutation,
  useSubmitPosLoanDataCorrectionMutation,
  useSubmitPosLoanEmailOTPMutation,
  useResendPosLoanEmailOTPMutation,
  useSubmitPosLoanSmsOTPMutation,
  useResendPosLoanSmsOTPMutation,
  useSelectOfferMutation,
  useAcceptPosLoanMutation,
  useAckPosLoanFactaMutation,
  useLinkPosLoanManualAccountMutation,
  useAddPosLoanCardMutation,
  useDeleteRecoverableRejectionMutation,
} = posLoanCommandsApi;
