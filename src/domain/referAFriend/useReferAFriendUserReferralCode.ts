/*
 * Takes the referral code from the device's storage, or else from the back end, whose answer is
 * then stored. The request waits until both ids are known, the campaign is among the customer's
 * promo tiles and storage has turned out to hold nothing.
 */
import { useEffect, useEffectEvent } from 'react';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserCampaignsPromoTilesById } from '@/domain/points/pointsApi';
import { useGetReferAFriendReferrerCodeQuery } from './bankingReferrerApi';

type Options = { userId?: string; campaignId?: string; onError?: (error: unknown) => void };

/**
 * The code by which the customer's friends are known as theirs. It stays the same for a campaign, so it
 * is asked for once and kept on the device.
 */
export function useReferAFriendUserReferralCode({ userId, campaignId = '', onError }: Options) {
  const isComplete = Boolean(userId && campaignId);
  const key = `${userId}:USER_REFER_A_FRIEND_REFERRAL_CODE:${campaignId}`;
  const stored = useGetFromAsyncStorageQuery(key, { skip: !isComplete });
  const isRunning = useAppSelector(selectUserCampaignsPromoTilesById(campaignId)) !== undefined;

  const isAsked = isComplete && isRunning && !stored.isLoading && !stored.data;
  const request = useGetReferAFriendReferrerCodeQuery(
    { user_id: userId ?? '', product: PRODUCT_TYPES.VANTU_BANKING, campaign_id: campaignId },
    { skip: !isAsked },
  );
  // Unlike data, currentData is empty while new arguments load, so the code of one campaign isn't
  // stored under the key of another.
  const { currentData, error } = request;
  const fetched = currentData?.referral_code;
  useEffect(() => {
    if (fetched) void setItemInAsyncStorage(key, fetched);
  }, [fetched, key]);

  // An effect event sees the latest onError without being a dependency, so a new callback doesn't
  // report the same error again.
  const tellError = useEffectEvent((reason: unknown) => onError?.(reason));
  useEffect(() => {
    if (error) tellError(error);
  }, [error]);

  // With || an empty text from either source ends as undefined.
  const referralCode = stored.data || fetched || undefined;
  const isLoading = stored.isLoading || request.isFetching;
  return {
    referralCode,
    isLoading,
    // A code without a letter in it is none.
    isUserReferralCodeError:
      !isRunning || (isAsked && !isLoading && !referralCode && !request.isUninitialized),
    // RTK Query throws when a skipped query is refetched, hence the condition.
    retry: () => void (isAsked && request.refetch()),
  };
}
