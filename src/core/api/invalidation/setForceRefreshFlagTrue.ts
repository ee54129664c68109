import type { Dispatch } from '@reduxjs/toolkit';
import { setForcedUpdateTransactionFlag } from '@/core/app/appSlice';

/** Marks pockets whose transactions the back end must read anew. It never fails its caller. */
export function setForceRefreshFlagTrue({
  dispatch,
  pocketIdArray = [],
}: {
  dispatch: Dispatch;
  pocketIdArray?: string[];
}) {
  try {
    dispatch(
      setForcedUpdateTransactionFlag(Object.fromEntries(pocketIdArray.map((id) => [id, true]))),
    );
  } catch {
    // A list that is a moment old is better than a transfer reported as failed.
  }
}
