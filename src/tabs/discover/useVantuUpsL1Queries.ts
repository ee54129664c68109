import type { RefObject } from 'react';
import type { BulletinBoardHandle } from '@/components/BulletinBoard';
import {
  HALDEN_MILESTONES,
  HALDEN_OFFERS_TAG,
  HALDEN_REWARDS_CAMPAIGNS_TAG,
} from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { invalidateTags } from '@/core/api/invalidateTags';
import { useRefetchOrDelay } from '@/core/hooks/useRefetchOrDelay';
import { useAppDispatch } from '@/core/store/hooks';

/** Each section asks for what it shows; a pull asks anew for what changes from day to day. */
export function useVantuUpsL1Queries(boardRef: RefObject<BulletinBoardHandle | null>) {
  const dispatch = useAppDispatch();
  const refresh = useRefetchOrDelay(async () => {
    invalidateTags(dispatch, [HALDEN_OFFERS_TAG, HALDEN_REWARDS_CAMPAIGNS_TAG, HALDEN_MILESTONES]);
    await Promise.all([
      ...dispatch(vantuHaldenApi.util.getRunningQueriesThunk()),
      boardRef.current?.refresh(),
    ]);
  });
  return { refresh };
}
