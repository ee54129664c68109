import {
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  TRANSFER_POST_CREATE_DELAY_MS,
} from '@/core/api/constants/generalConstants';
import { HALDEN_CREWLINE_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { ADVANCE_ELIGIBILITY_CACHE_TAG } from '@/core/api/families/vantuCrewlineApi';
import { invalidateTags, setForceRefreshFlagTrue } from '@/core/api/invalidateTags';
import { dollarsToPennies } from '@/core/format/currency';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { AppDispatch } from '@/core/store/createStore';
import { useAppDispatch } from '@/core/store/hooks';
import { delay } from '@/core/time/delay';
import type { BankingPocket } from '@/domain/banking/endpoints';
import type { Payment } from '@/domain/transfers/execution/createPaymentDesk';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import { vantuCrewlineFennixApi } from './fennixApi';
import './strings';

const logger = new EnhancedLogger({ namespace: 'Crewline', teamTag: 'CREWLINE' });

export type Advance = {
  /** Dollars. */
  amount: number;
  /** Where it is paid. */
  pocket: BankingPocket;
  /** Sends the command; rejects when it is refused or gets lost. */
  send: () => Promise<unknown>;
};

type Ending = {
  /** Leaves the screen, which pays no second advance. */
  onPaid: () => void;
  /** Runs before the customer is told why. */
  onFailed?: () => void;
};

/** Has an advance paid into the customer's account, and tells if that fails. */
export function useAdvancePayout({ onPaid, onFailed }: Ending) {
  const dispatch = useAppDispatch();
  const { pay, isBusy, isChecking, isMade } = usePaymentUnderWay({
    words: {
      name: 'advanceName',
      product: 'Wallet',
      otherRefusal: 'fennixDepositCreateAdvanceFailSubtitle',
    },
    logger,
    failure: 'Unable to create an advance',
    onFailed,
    hasOwnLoader: true,
  });
  return {
    payOut: (advance: Advance) => pay(toPayment(dispatch, advance), onPaid),
    isPaying: isBusy || isMade,
    /** The reply was lost, and the account is being looked at. */
    isChecking,
  };
}

const toPayment = (dispatch: AppDispatch, { amount, pocket, send }: Advance): Payment => ({
  // While one advance is in doubt no other is paid, whatever its amount and whichever screen asks.
  name: 'advance on pay',
  amount,
  payee: pocket.name,
  trail: {
    type: 'pay-to-pocket',
    pocketId: pocket.pocket_id,
    isMoneyOut: false,
    cents: dollarsToPennies(amount),
  },
  hasNoKey: true,
  check: 'as often as asked',
  // Also after a failure: the advance may have been made all the same.
  send: () => send().finally(() => refresh(dispatch, pocket.pocket_id)),
});

/** What can be had is read anew at once; the bank needs a moment to post what came in. */
function refresh(dispatch: AppDispatch, pocketId: string) {
  dispatch(vantuCrewlineFennixApi.util.invalidateTags([ADVANCE_ELIGIBILITY_CACHE_TAG]));
  invalidateTags(dispatch, [HALDEN_CREWLINE_CACHE_TAG]);
  void delay(TRANSFER_POST_CREATE_DELAY_MS).then(() => {
    setForceRefreshFlagTrue({ dispatch, pocketIdArray: [pocketId] });
    invalidateTags(dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]);
  });
}
