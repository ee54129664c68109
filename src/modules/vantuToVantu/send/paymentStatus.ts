import {
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_USER_VANTU_TO_VANTU_LIMITS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { setForceRefreshFlagTrue } from '@/core/api/invalidateTags';
import { readChanged } from '@/core/api/readChanged';
import { waitAtMostUncovered } from '@/core/session/waitAtMostUncovered';
import type { AppDispatch } from '@/core/store/createStore';
import { delay } from '@/core/time/delay';
import { LONGEST_LOOK_MS } from '@/domain/transfers/execution/lostReplies';
import type { VantuToVantuStatus } from '@/domain/vantuToVantu/endpoints';
import { outcomeOfStatus, type PaymentOutcome } from '@/domain/vantuToVantu/paymentOutcome';
import { type StatusArgs, vantuToVantuApi } from '@/domain/vantuToVantu/vantuToVantuApi';

/** As it is now; nothing when it can't be read. */
export async function readStatus(
  dispatch: AppDispatch,
  { userId, vantuToVantuId }: StatusArgs,
): Promise<VantuToVantuStatus | undefined> {
  const read = dispatch(
    vantuToVantuApi.endpoints.getVantuToVantuStatus.initiate(
      { userId, vantuToVantuId },
      { subscribe: false, forceRefetch: true },
    ),
  );
  const reply = await waitAtMostUncovered(LONGEST_LOOK_MS, read);
  return reply?.isError ? undefined : reply?.data?.status;
}

/** Before each read. */
const PAUSES_MS = [0, 500, 1000, 1500, 2000];

/** Follows a payment until it is sent or has failed, else tells where it stood last. */
export async function awaitOutcome(
  read: () => Promise<VantuToVantuStatus | undefined>,
  known?: VantuToVantuStatus,
): Promise<PaymentOutcome> {
  let outcome = outcomeOfStatus(known);
  for (const pause of PAUSES_MS) {
    if (outcome === 'sent' || outcome === 'failed') break;
    await delay(pause);
    outcome = outcomeOfStatus(await read());
  }
  return outcome;
}

/** Balance, activity and limits are read anew, never worked out here. */
export function refreshAfterPayment(dispatch: AppDispatch, pocketId: string) {
  const touched = [
    BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
    BANKING_USER_VANTU_TO_VANTU_LIMITS_CACHE_TAG,
  ] as const;
  const mark = () => setForceRefreshFlagTrue({ dispatch, pocketIdArray: [pocketId] });
  void readChanged(dispatch, touched, { mark });
}
