import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserCampaignsCarouselTasks } from '@/domain/points/pointsApi';
import { useReferAFriendAvailability } from '@/domain/points/useReferAFriendAvailability';
import { useUserCampaigns } from '@/domain/points/useUserCampaigns';
import type { TaskResult } from '../BalanceTask';
import { isWithinVisibleDateRange } from '../rules/isWithinVisibleDateRange';
import { REFER_A_FRIEND_TASK_CELL } from '../rules/tasksLoadEvent';
import { useTaskFirstSeen } from './useTaskFirstSeen';

/** The campaign says what the task reads, where it leads and on which days it shows. */
export function useReferAFriendTask(): TaskResult {
  const availability = useReferAFriendAvailability();
  const campaigns = useUserCampaigns({ skip: !availability.isRAFEnabled });
  const offered = useAppSelector(selectUserCampaignsCarouselTasks)?.[0];
  const open = useOpenRoute(offered?.setting_linked_page ?? '');
  const item = availability.isRAFEnabled && open ? offered : undefined;
  const firstSeen = useTaskFirstSeen(item?.ui_item_id);

  const isLoading = availability.isLoading || campaigns.isLoading || firstSeen.isLoading;
  const isShownToday = isWithinVisibleDateRange({
    firstSeenIsoString: firstSeen.firstSeenIsoString,
    daysOn: item?.task_days_on_display,
    daysOff: item?.task_days_off_display,
  });
  if (!item || !open || !isShownToday) return { isLoading };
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
