/*
 * Turns the first carousel task of the customer's campaigns into a task for home, provided that
 * referring is available, the programme is active and the page it names can be opened. Only an
 * item that passes these checks reaches the first-seen hook, which reads or starts its date in
 * device storage. That date and the item's days on and off then decide whether today is a day to
 * show it.
 */
import { useEffect, useState } from 'react';
import { useOpener } from '@/core/navigation/useOpenRoute';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { selectUserCampaignsCarouselTasks, useUserCampaigns } from '@/domain/points/pointsApi';
import { useReferAFriendAvailability } from '@/domain/points/useReferAFriendAvailability';
import { useIsReferralActive } from '@/domain/referAFriend/referralProgram';
import { toReferralPage } from '@/domain/referAFriend/useReferralCampaign';
import type { TaskResult } from '../BalanceTask';
import { REFER_A_FRIEND_TASK_CELL } from '../carouselRules';

/** The campaign says what the task reads, where it leads and on which days it shows. */
export function useReferAFriendTask(): TaskResult {
  const availability = useReferAFriendAvailability();
  const campaigns = useUserCampaigns({ skip: !availability.isRAFEnabled });
  const offered = useAppSelector(selectUserCampaignsCarouselTasks)?.[0];
  const open = useOpener()(toReferralPage(offered));
  const isActive = useIsReferralActive();
  // An item held back here has no id to pass on, so no date is stored and its days on aren't used
  // up unseen.
  const item = availability.isRAFEnabled && isActive && open ? offered : undefined;
  const firstSeen = useTaskFirstSeen(item?.ui_item_id);

  const isLoading = availability.isLoading || campaigns.isLoading || firstSeen.isLoading;
  const isShownToday = isWithinVisibleDateRange({
    firstSeenIsoString: firstSeen.firstSeenIsoString,
    daysOn: item?.task_days_on_display,
    daysOff: item?.task_days_off_display,
  });
  if (!item || !open || !isShownToday) return { isLoading };
  // The key starts with the prefix by which reporting finds the task, and the item's id tells one
  // campaign from another.
  return {
    isLoading,
    task: {
      key: `${REFER_A_FRIEND_TASK_CELL}${item.ui_item_id}`,
      testID: `${REFER_A_FRIEND_TASK_CELL}${item.key}`,
      header: item.header,
      subheader: item.subheader,
      analytics: ['ReferAFriendTask', { campaignId: item.linked_id, campaignName: item.key }],
      onPress: open,
    },
  };
}

/** When the customer first met a campaign's task on this device; today, if they haven't yet. */
function useTaskFirstSeen(itemId?: string) {
  const userId = useAppSelector(selectUserId);
  // Each customer and each item has a cycle of its own. With `itemId` undefined the key is neither
  // read nor written.
  const key = `${userId}:TASK_FIRST_SEEN:${itemId}`;
  const { data: stored, isLoading } = useGetFromAsyncStorageQuery(key, { skip: !itemId });
  // Held in state so that the date stays the same from render to render until the stored one is
  // there.
  const [today] = useState(() => new Date().toISOString());
  // A read still under way must not pass for an empty one, or an earlier date would be overwritten
  // and the cycle would start again.
  const isNew = itemId !== undefined && !isLoading && !stored;
  useEffect(() => {
    if (isNew) void setItemInAsyncStorage(key, new Date().toISOString());
  }, [isNew, key]);
  return { firstSeenIsoString: isNew ? today : stored, isLoading };
}

type Cycle = { firstSeenIsoString?: string; daysOn?: number; daysOff?: number };

/** A task that never gets done shows for some days and rests for some, in turns. */
function isWithinVisibleDateRange({ firstSeenIsoString, daysOn, daysOff }: Cycle): boolean {
  if (!firstSeenIsoString || daysOn === undefined || daysOff === undefined) return false;
  // Counts full spans of a day since the first sight, not calendar dates: 23 hours later is still
  // day 0, even past midnight.
  const days = Math.floor((Date.now() - Date.parse(firstSeenIsoString)) / DAY_IN_MS);
  // With 3 on and 4 off, day 8 gives 8 % 7 = 1 and shows; day 12 gives 5 and doesn't. A date ahead
  // of the clock is below 0 and hides the task. So does a cycle of 0 + 0, since the remainder is
  // NaN and no comparison with it holds.
  return days >= 0 && days % (daysOn + daysOff) < daysOn;
}
