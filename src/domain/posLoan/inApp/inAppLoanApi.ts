import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  ASKED_ONCE,
  BANKING_LINKED_ACCOUNTS_CACHE_TAG,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG,
  ONBOARDING_BASE_URL,
} from '@/core/api/constants/generalConstants';
import {
  HALDEN_FINANCIAL_DEVICES_TAG,
  HALDEN_PAY_LATER_CACHE_TAGS,
} from '@/core/api/constants/haldenConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { fillIn } from '@/core/api/fillIn';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { onboardingCommandsOf } from '@/domain/onboarding/onboardingCommandsOf';
import { BEGUN_STATES } from '../endpoints';
import { IN_APP_LOAN_PATHS as PATHS, type PosLoan, type PosLoanPaymentMethods } from './endpoints';
import './strings';

const logger = baseLogger.extend('Onboarding');

export type PosLoanKey = { posLoanId: string };

const at = (path: string, { posLoanId }: PosLoanKey) =>
  `/${ONBOARDING_BASE_URL}${path.replace(':posLoanId', encodeURIComponent(posLoanId))}`;

/** Every step of the application says itself what went wrong and what to do. */
const extraOptions = { showErrorModal: false };

/** What is known of a loan that is applied for in the app. */
const queries = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    /** Answers 404 as long as the loan isn't there yet. */
    getInAppLoan: build.query<PosLoan, PosLoanKey>({
      query: (loan) => at(PATHS.LOAN, loan),
      extraOptions,
      providesTags: ASKED_ONCE,
    }),
    getInAppLoanPaymentMethods: build.query<{ payment_methods: PosLoanPaymentMethods }, PosLoanKey>(
      {
        query: (loan) => at(PATHS.PAYMENT_METHODS, loan),
        // Who has none of a kind may get nothing for it.
        transformResponse: (reply: { payment_methods?: Partial<PosLoanPaymentMethods> }) => ({
          payment_methods: fillIn<PosLoanPaymentMethods>({
            pockets: {},
            plaid_linked_accounts: {},
            debit_wallet_devices: {},
          })(reply.payment_methods),
        }),
        extraOptions,
        async onQueryStarted({ posLoanId }, { queryFulfilled }) {
          await queryFulfilled.catch(() =>
            logger.error('Failed to get POS Loan payment methods', { posLoanId }),
          );
        },
        // With their balances.
        providesTags: [
          BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
          BANKING_LINKED_ACCOUNTS_CACHE_TAG,
          BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG,
        ],
      },
    ),
    /** What the customer could get for another amount. */
    getInAppLoanForAmount: build.query<PosLoan, PosLoanKey & { requestedAmount: number }>({
      query: ({ requestedAmount, ...loan }) => ({
        url: at(PATHS.OFFERS, loan),
        params: { requested_amount: requestedAmount },
      }),
      extraOptions,
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const {
  useGetInAppLoanQuery,
  useLazyGetInAppLoanQuery,
  useGetInAppLoanPaymentMethodsQuery,
  useLazyGetInAppLoanPaymentMethodsQuery,
  useGetInAppLoanForAmountQuery,
} = queries;
export const { getInAppLoan, getInAppLoanPaymentMethods } = queries.endpoints;

type OfLoan = { pos_loan_id: string };

/** A step is done, even if nobody heard of it, once the loan has left the state that it begins in. */
const hasLeft =
  (...states: string[]) =>
  async ({ pos_loan_id: posLoanId }: OfLoan, store: ApiStore) => {
    const pos_loan = await readNow(store, getInAppLoan, { posLoanId });
    return !states.includes(pos_loan.state) && { reply: { pos_loan } };
  };

const thing = () => templateTs1('commandThingPosLoan');

/** All that changes a loan. What became of it is read from the loan afterwards. */
export const inAppLoanCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const command = onboardingCommandsOf(build);
    return {
      startInAppLoan: command('START_POS_LOAN', {
        thing,
        hasKey: true,
        changesWhoAmI: true,
        isDone: async (start, store) => 'pos_loan_id' in start && hasLeft('OPEN')(start, store),
      }),
      submitInAppLoan: command('SUBMIT_POS_LOAN', { thing, isDone: hasLeft(...BEGUN_STATES) }),
      /** Takes the loan. */
      acceptInAppLoan: command('ACCEPT_POS_LOAN', {
        thing,
        // What is due at once is paid, and there is one more loan to pay back.
        touches: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG, ...HALDEN_PAY_LATER_CACHE_TAGS],
        movesMoney: true,
        opens: () => ({ product: 'vantu_partner_pos_loan' }),
        mustShow: true,
        // What becomes of it, the lender may have to think about.
        isDone: hasLeft(...BEGUN_STATES, 'APPROVED'),
      }),
      acknowledgeInAppLoanAlert: command('ACKNOWLEDGE_POS_LOAN_FACTA', {
        thing,
        isDone: hasLeft(...BEGUN_STATES, 'FACTA'),
      }),
      submitInAppLoanIncome: command('POS_LOAN_COLLECT_INCOME', {
        thing,
        isDone: hasLeft(...BEGUN_STATES, 'INCOME_VERIFICATION'),
      }),
      getInAppLoanDisclosure: command('GET_OR_CREATE_POS_LOAN_TIL', { hasKey: true }),
      linkInAppLoanBank: command('LINK_MANUAL_ACCOUNT_FOR_POS_LOAN', {
        thing,
        touches: [
          BANKING_LINKED_ACCOUNTS_CACHE_TAG,
          { type: HALDEN_FINANCIAL_DEVICES_TAG, id: 'LIST' },
        ],
        async isDone({ pos_loan_id: posLoanId, account_number }, store, hasYes) {
          // The reply has the account.
          if (hasYes) return true;
          const reply = await readNow(store, getInAppLoanPaymentMethods, { posLoanId });
          const linked_account = Object.values(reply.payment_methods.plaid_linked_accounts).find(
            (account) => account.account_number_last_four === account_number.slice(-4),
          );
          return linked_account !== undefined && { reply: { linked_account } };
        },
      }),
    };
  },
});

export const {
  useStartInAppLoanMutation,
  useSubmitInAppLoanMutation,
  useAcceptInAppLoanMutation,
  useAcknowledgeInAppLoanAlertMutation,
  useSubmitInAppLoanIncomeMutation,
  useGetInAppLoanDisclosureMutation,
  useLinkInAppLoanBankMutation,
} = inAppLoanCommands;
