import {
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  TRANSFER_POST_CREATE_DELAY_MS,
} from '@/core/api/constants/generalConstants';
import { ADVANCE_ELIGIBILITY_CACHE_TAG } from '@/core/api/families/vantuCrewlineApi';
import { invalidateTags, setForceRefreshFlagTrue } from '@/core/api/invalidateTags';
import { dollarsToPennies } from '@/core/format/currency';
import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { delay } from '@/core/time/delay';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { settleDoubt } from '@/domain/transfers/execution/doubts';
import { makeOnce } from '@/domain/transfers/execution/makeOnce';
import { openVisit } from '@/domain/transfers/execution/openVisit';
import { crewlineApi } from './crewlineApi';
import { vantuCrewlineFennixApi } from './fennixApi';

export type Advance = {
  /** Dollars. */
  amount: number;
  /** Where it is paid. */
  pocket: BankingPocket;
  /** Sends the command; rejects when it is refused or gets lost. */
  send: () => Promise<unknown>;
};

/** While one advance is in doubt no other is paid, whatever its amount and whichever screen asks. */
const NAME = 'advance on pay';

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

/** Pays out the advances of one visit to a screen. The service knows no keys, so the account tells. */
export function createAdvanceDesk(store: Store) {
  const visit = openVisit(store);
  return ({ amount, pocket, send }: Advance, onReplyLost: () => void): Promise<void> =>
    visit.alone(NAME, undefined, async (isOwnRetry) => {
      const userId = selectUserId(store.getState());
      const payment = {
        userId,
        name: NAME,
        amount,
        payee: pocket.name,
        trail: {
          type: 'pay-to-pocket' as const,
          pocketId: pocket.pocket_id,
          isMoneyOut: false,
          cents: dollarsToPennies(amount),
        },
        key: undefined,
        send,
        onReplyLost,
      };
      // Also after a failure: the advance may have been made all the same.
      await makeOnce(store, payment, isOwnRetry).finally(() => readLimitsAnew(store));
      await settleDoubt(userId, NAME, { isMade: true });
      void showInPocket(store, pocket.pocket_id);
    });
}

function readLimitsAnew({ dispatch }: Store) {
  dispatch(vantuCrewlineFennixApi.util.invalidateTags([ADVANCE_ELIGIBILITY_CACHE_TAG]));
  dispatch(crewlineApi.util.invalidateTags(['Customer', 'Fennix']));
}

/** The bank needs a moment to post what came in. */
async function showInPocket({ dispatch }: Store, pocketId: string) {
  await delay(TRANSFER_POST_CREATE_DELAY_MS);
  setForceRefreshFlagTrue({ dispatch, pocketIdArray: [pocketId] });
  invalidateTags(dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]);
}
