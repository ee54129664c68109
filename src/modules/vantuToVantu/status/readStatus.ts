import type { AppDispatch } from '@/core/store/createStore';
import { waitAtMost } from '@/core/time/delay';
import type { VantuToVantuStatus } from '@/domain/banking/commands/VantuToVantuStatus';
import { LONGEST_LOOK_MS } from '@/domain/transfers/execution/lostReplies';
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
  const reply = await waitAtMost(LONGEST_LOOK_MS, read);
  return reply?.isError ? undefined : reply?.data?.status;
}
