import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  HALDEN_FINANCIAL_DEVICES_TAG,
  HALDEN_PAY_LATER_ACCOUNT_SUMMARY_CACHE_TAG,
  HALDEN_PAY_LATER_LOAN_CACHE_TAG,
  HALDEN_PAY_LATER_LOANS_OVERVIEW_CACHE_TAG,
  HALDEN_PAY_LATER_PURCHASE_POWER_CACHE_TAG,
  HALDEN_PAY_LATER_SETTLEMENT_OPTIONS_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { toList } from '@/core/api/fillIn';
import { addCardThroughVault, type VaultSubmission } from '@/core/cardData/sendThroughVault';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/banking/commands/strings';
import {
  type LinkedPaymentMethod,
  type LinkLoanBankAccountBody,
  type LoanAutopayBody,
  type LoanPaymentBody,
  type LoanPaymentReply,
  PAY_LATER_PATHS,
  type PayLaterPaymentMethod,
  type SettlementOption,
} from './endpoints';
import { type PayLaterLoanKey, payLaterApi, payLaterUrl } from './payLaterApi';
import { getPayLaterPaymentMethodId, getPaymentMethodLast4 } from './paymentMethods';

const idOf = ({ accountId, loanId }: PayLaterLoanKey) => `${accountId}-${loanId}`;

/** What changes when something is paid, or when it is set how. */
const owed = (loan: PayLaterLoanKey) =>
  [
    { type: HALDEN_PAY_LATER_ACCOUNT_SUMMARY_CACHE_TAG, id: loan.accountId },
    { type: HALDEN_PAY_LATER_LOANS_OVERVIEW_CACHE_TAG, id: loan.accountId },
    { type: HALDEN_PAY_LATER_LOAN_CACHE_TAG, id: idOf(loan) },
    { type: HALDEN_PAY_LATER_SETTLEMENT_OPTIONS_CACHE_TAG, id: idOf(loan) },
    // What is paid back can be spent again.
    HALDEN_PAY_LATER_PURCHASE_POWER_CACHE_TAG,
  ] as const;

/** What changes when the customer can pay with something new. */
const methods = (loan: PayLaterLoanKey) => [
  { type: HALDEN_PAY_LATER_SETTLEMENT_OPTIONS_CACHE_TAG, id: idOf(loan) } as const,
  { type: HALDEN_FINANCIAL_DEVICES_TAG, id: 'LIST' } as const,
];

const readSources = (loan: PayLaterLoanKey, store: ApiStore): Promise<PayLaterPaymentMethod[]> =>
  readNow(store, injectedPayLaterHaldenApi.endpoints.getAutopayFundingSources, loan);

/** The loan tells what pays it by the last digits alone, if at all: then it may still be what did before. */
async function isPaidAsAsked(
  key: PayLaterLoanKey,
  wanted: LoanAutopayBody,
  store: ApiStore,
  hasYes: boolean,
): Promise<boolean> {
  const loan = await readNow(store, payLaterApi.endpoints.getLoanById, key);
  if (wanted.autopay_status === 'AUTOPAY_OFF') return !loan.autopay_enabled;
  const payer = (await readSources(key, store)).find(
    (source) => getPayLaterPaymentMethodId(source) === wanted.financial_device_id,
  );
  const { card, bank_account, display_name = '' } = loan.autopay_details ?? {};
  const paying = (card ?? bank_account)?.last_digits ?? display_name;
  const isSame = /\d/.test(paying)
    ? payer && paying.endsWith(getPaymentMethodLast4(payer))
    : hasYes;
  return Boolean(loan.autopay_enabled && isSame);
}

/** Who sends a command says how it ended. */
const extraOptions = { showErrorModal: false };

/** Paying a pay-later loan: how much, with what, once or by itself. */
export const injectedPayLaterHaldenApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getSettlementOptions: build.query<SettlementOption[], PayLaterLoanKey>({
      query: (loan) => payLaterUrl(PAY_LATER_PATHS.SETTLEMENT_OPTIONS, loan),
      transformResponse: toList,
      providesTags: (_options, _error, loan) => [
        { type: HALDEN_PAY_LATER_SETTLEMENT_OPTIONS_CACHE_TAG, id: idOf(loan) },
      ],
      extraOptions,
    }),
    getAutopayFundingSources: build.query<PayLaterPaymentMethod[], PayLaterLoanKey>({
      query: (loan) => payLaterUrl(PAY_LATER_PATHS.FUNDING_SOURCES, loan),
      transformResponse: toList,
      providesTags: [{ type: HALDEN_FINANCIAL_DEVICES_TAG, id: 'LIST' }],
      extraOptions,
    }),
    /** What it changes is read anew by the desk, once the lender has taken the payment. */
    makeLoanPayment: build.mutation<LoanPaymentReply, PayLaterLoanKey & LoanPaymentBody>({
      query: ({ accountId, loanId, ...body }) => ({
        url: payLaterUrl(PAY_LATER_PATHS.PAYMENTS, { accountId, loanId }),
        method: 'POST',
        body,
      }),
      extraOptions,
    }),
    updateLoanAutopay: build.mutation<void, PayLaterLoanKey & LoanAutopayBody>({
      query: ({ accountId, loanId, ...body }) => ({
        url: payLaterUrl(PAY_LATER_PATHS.AUTOPAY, { accountId, loanId }),
        method: 'POST',
        body,
        touches: owed({ accountId, loanId }),
        isDone: (store, hasYes) => isPaidAsAsked({ accountId, loanId }, body, store, hasYes),
        mustShow: true,
        thing: () => templateTs1('commandThingAutopay'),
      }),
      extraOptions: { errorModalProduct: 'Loans' },
    }),
    linkPayLaterBankAccountPlaid: build.mutation<
      LinkedPaymentMethod,
      PayLaterLoanKey & LinkLoanBankAccountBody
    >({
      query: ({ accountId, loanId, ...body }) => ({
        url: payLaterUrl(PAY_LATER_PATHS.BANK_ACCOUNT, { accountId, loanId }),
        method: 'POST',
        body,
        touches: methods({ accountId, loanId }),
        async isDone(store) {
          const sources = await readSources({ accountId, loanId }, store);
          const reply = sources.find(
            (source) =>
              source.device_type === 'BANK_ACCOUNT' &&
              getPaymentMethodLast4(source) === body.account_number_last_4 &&
              // The lender may write out what the linking service shortens.
              (source.institution_name ?? '').startsWith(body.institution_name ?? ''),
          );
          return reply !== undefined && { reply };
        },
      }),
      extraOptions,
    }),
    /** Gives the id of the new card. */
    linkPayLaterCard: build.mutation<string, PayLaterLoanKey & { submit: VaultSubmission }>({
      queryFn: ({ submit, ...loan }, api) =>
        addCardThroughVault(
          {
            touches: methods(loan),
            readIds: async (store) =>
              (await readSources(loan, store)).map(getPayLaterPaymentMethodId),
          },
          api,
          submit,
        ),
    }),
  }),
});

export const {
  useGetSettlementOptionsQuery,
  useGetAutopayFundingSourcesQuery,
  useUpdateLoanAutopayMutation,
  useLinkPayLaterBankAccountPlaidMutation,
  useLinkPayLaterCardMutation,
} = injectedPayLaterHaldenApi;
