/*
 * Adds to the shared API the commands that turn autopay on, change it or turn it off, choose where
 * a loan is paid out, and put money aside. Apart from the payout one, every command has an
 * `isDone` check that compares what was asked with the account as `readAccount` finds it, so the
 * outcome is judged by the account's own state. The three autopay commands share one set of
 * options, and `rules` goes into all five.
 */
import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { selectCreditBuilderIds } from '@/core/enrollments/enrollmentIdSelectors';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { bankingPocketsApi } from '@/domain/banking/bankingPocketsApi';
import { bankingCommandsOf } from '@/domain/banking/commands/bankingCommandsOf';
import { findPocket, isUserGeneratedPocket } from '@/domain/banking/pockets/pocketRules';
import '@/domain/banking/commands/strings';
import { creditBuilderPocketsApi } from './creditBuilderPocketsApi';
import type { CreditBuilderAutopay } from './endpoints';

/**
 * Asks for all the customer's accounts, as the query takes their ids in one text, and picks out
 * the one wanted. Callers must allow for an account that isn't in the list.
 */
async function readAccount(store: ApiStore, pocketId: string) {
  const pocketIds = selectCreditBuilderIds(store.getState()) ?? '';
  const { getCreditBuilderPockets } = creditBuilderPocketsApi.endpoints;
  return findPocket(await readNow(store, getCreditBuilderPockets, { pocketIds }), pocketId);
}

/**
 * The tag is the one that getCreditBuilderPockets provides. Spread this first, so that a command's
 * own entries win over it.
 */
const rules = {
  touches: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG] as const,
  errorModalProduct: 'CreditBuilder' as const,
};

/** Without an agreement, nothing pays the account by itself. */
type Autopay = Partial<CreditBuilderAutopay> & { pocket_id: string };

const autopay = {
  ...rules,
  mustShow: true,
  thing: () => templateTs1('commandThingAutopay'),
  hasKey: true,
  // One check serves enabling, updating and disabling. To disable, `wanted` has just the pocket's
  // id, so its source and amount are undefined, and an account whose auto_pay is gone matches on
  // both. To enable 50 from source A, the account must name A and 50; if it names A but no amount,
  // `hasYes` decides.
  async isDone(wanted: Autopay, store: ApiStore, hasYes: boolean) {
    const account = await readAccount(store, wanted.pocket_id);
    if (!account || account.auto_pay?.payment_source_id !== wanted.payment_source_id) return false;
    const { amount } = account.auto_pay ?? {};
    // Not every back end tells how much it takes.
    return amount === wanted.amount_type?.amount || (hasYes && amount === undefined);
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
        hasKey: true,
      }),
      creditBuilderCommandSetAsideFunds: command('SET_ASIDE_FUNDS', {
        ...rules,
        movesMoney: true,
        // Its page says what became of the money.
        showErrorModal: false,
        // Done means that the loan is active, the offer is gone (a missing set_aside_funds counts
        // as gone) and a goal of the customer's own holds exactly the sum: for 100, a goal with
        // 100 passes and one with 99 doesn't.
        async isDone({ credit_builder_pocket_id, set_aside_amount }, store) {
          const account = await readAccount(store, credit_builder_pocket_id);
          const isOpen = account?.credit_builder_loan_terms?.loan_status === 'ACTIVE';
          if (!isOpen || account.set_aside_funds?.is_eligible) return false;
          // The offer may also have ended without it. Only then no savings goal holds the money.
          const { getBankingPockets } = bankingPocketsApi.endpoints;
          const userId = selectUserId(store.getState());
          const pockets = await readNow(store, getBankingPockets, { userId });
          return pockets.some(
            (pocket) => isUserGeneratedPocket(pocket) && pocket.balance === set_aside_amount,
          );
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
