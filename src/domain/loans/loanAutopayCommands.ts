import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { bankingPocketsApi } from '@/domain/banking/bankingPocketsApi';
import { bankingCommandsOf } from '@/domain/banking/commands/bankingCommandsOf';
import '@/domain/banking/commands/strings';

/** Without a source, nothing pays the loan by itself. */
type Autopay = { pocket_id: string; payment_source_id?: string };

const autopay = {
  touches: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG] as const,
  thing: () => templateTs1('commandThingAutopay'),
  errorModalProduct: 'Loans' as const,
  mustShow: true,
  async isDone({ pocket_id, payment_source_id }: Autopay, store: ApiStore) {
    const userId = selectUserId(store.getState());
    const loans = await readNow(store, bankingPocketsApi.endpoints.getLoanPockets, { userId });
    const loan = loans.find((one) => one.pocket_id === pocket_id);
    return loan !== undefined && loan.auto_pay?.payment_source_id === payment_source_id;
  },
};

/** Let a loan pay itself. */
export const loanAutopayCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    return {
      bankingCommandEnablePocketAutopay: command('ENABLE_POCKET_AUTOPAY', autopay),
      bankingCommandUpdatePocketAutopay: command('UPDATE_POCKET_AUTOPAY', autopay),
      bankingCommandDisablePocketAutopay: command('DISABLE_POCKET_AUTOPAY', autopay),
    };
  },
});

export const {
  useBankingCommandEnablePocketAutopayMutation,
  useBankingCommandUpdatePocketAutopayMutation,
  useBankingCommandDisablePocketAutopayMutation,
} = loanAutopayCommands;
