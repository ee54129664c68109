import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { selectCreditBuilderIds } from '@/core/enrollments/enrollmentIdSelectors';
import { templateTs1 } from '@/core/strings/templateTs1';
import { bankingCommandsOf } from '@/domain/banking/commands/bankingCommandsOf';
import { findPocket } from '@/domain/banking/pockets/pocketRules';
import '@/domain/banking/commands/strings';
import { creditBuilderPocketsApi } from './creditBuilderPocketsApi';
import type { CreditBuilderAutopay } from './endpoints';

async function readAccount(store: ApiStore, pocketId: string) {
  const pocketIds = selectCreditBuilderIds(store.getState()) ?? '';
  const { getCreditBuilderPockets } = creditBuilderPocketsApi.endpoints;
  return findPocket(await readNow(store, getCreditBuilderPockets, { pocketIds }), pocketId);
}

const rules = {
  touches: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG] as const,
  errorModalProduct: 'CreditBuilder' as const,
  showsLater: true,
};

/** Without an agreement, nothing pays the account by itself. */
type Autopay = Partial<CreditBuilderAutopay> & { pocket_id: string };

const autopay = {
  ...rules,
  thing: () => templateTs1('commandThingAutopay'),
  async isDone({ pocket_id, payment_source_id, amount_type }: Autopay, store: ApiStore) {
    const account = await readAccount(store, pocket_id);
    return (
      account !== undefined &&
      account.auto_pay?.payment_source_id === payment_source_id &&
      account.auto_pay?.amount === amount_type?.amount
    );
  },
};

/** What customers settle about an account that is open. */
export const creditBuilderCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    return {
      creditBuilderCommandEnableAutopay: command('ENABLE_CREDIT_BUILDER_AUTOPAY', autopay),
      creditBuilderCommandUpdateAutopay: command('UPDATE_CREDIT_BUILDER_AUTOPAY', autopay),
      creditBuilderCommandDisableAutopay: command('DISABLE_CREDIT_BUILDER_AUTOPAY', autopay),
      creditBuilderCommandSetLoanPayoutDestination: command('SET_LOAN_PAYOUT_DESTINATION', {
        ...rules,
        thing: () => templateTs1('commandThingPayout'),
        isDone: async ({ pocket_id, payment_source_id }, store) => {
          const account = await readAccount(store, pocket_id);
          return account?.payout_destination?.payment_source_id === payment_source_id;
        },
      }),
      creditBuilderCommandSetAsideFunds: command('SET_ASIDE_FUNDS', {
        ...rules,
        movesMoney: true,
        // Its page says what became of the money.
        showErrorModal: false,
        isDone: async ({ credit_builder_pocket_id }, store) => {
          const account = await readAccount(store, credit_builder_pocket_id);
          return account?.set_aside_funds?.savings_goal_id !== undefined;
        },
      }),
    };
  },
});

export const {
  useCreditBuilderCommandEnableAutopayMutation,
  useCreditBuilderCommandUpdateAutopayMutation,
  useCreditBuilderCommandDisableAutopayMutation,
  useCreditBuilderCommandSetLoanPayoutDestinationMutation,
  useCreditBuilderCommandSetAsideFundsMutation,
} = creditBuilderCommands;
