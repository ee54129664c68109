import { HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { useRefetchOrDelay } from '@/core/hooks/useRefetchOrDelay';
import { useAppDispatch } from '@/core/store/hooks';

/** Reads anew whatever the card's home shows of the account, and ends when all of it is there. */
export function useRefetchCreditCardHome() {
  const dispatch = useAppDispatch();
  return useRefetchOrDelay(async () => {
    dispatch(vantuHaldenApi.util.invalidateTags([HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG]));
    await Promise.all(dispatch(vantuHaldenApi.util.getRunningQueriesThunk()));
  });
}
