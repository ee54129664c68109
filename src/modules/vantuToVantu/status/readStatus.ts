import type { AppDispatch } from '@/core/store/createStore';
import type { VantuToVantuStatus } from './VantuToVantuStatus';
import { type StatusArgs, vantuToVantuApi } from './vantuToVantuApi';

/** As it is now; nothing when it can't be read. */
export async function readStatus(
  dispatch: AppDispatch,
  { userId, vantuToVantuId }: StatusArgs,
): Promise<VantuToVantuStatus | undefined> {
  const { data, isError } = await dispatch(
    vantuToVantuApi.endpoints.getVantuToVantuStatus.initiate(
      { userId, vantuToVantuId },
      { subscribe: false, forceRefetch: true },
    ),
  );
  return isError ? undefined : data?.status;
}
