import { useNavigation } from '@react-navigation/native';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import type { Logger } from '@/core/logger/baseLogger';
import { useLazyGetMilestoneByNameQuery } from '@/core/milestones/milestonesApi';
import { rememberWelcome } from '@/core/milestones/useWelcomeOnce';
import { HOME_LANDING, landOn } from '@/core/navigation/landOn';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useChecklistOptimisticCacheUpdate } from '@/domain/activationChecklist/useChecklistOptimisticCacheUpdate';
import { CB_TABS } from '@/domain/creditBuilder/creditBuilderConstants';

export const SCORE_LANDING = {
  name: 'Landing',
  params: {
    screen: 'HomeTab',
    params: { screen: 'CreditBuilder', params: { focusOnTab: CB_TABS.creditScore } },
  },
};

/**
 * Gives a function that waits for the score that a signed-in customer has just asked for, and answers what opens
 * it: the welcome to it, or the score itself for whoever was welcomed before.
 */
export function useAwaitNewScore(logger: Pick<Logger, 'error'>) {
  const navigation = useNavigation();
  const userId = useAppSelector(selectUserId);
  const awaitEnrollment = usePollForEnrollment({ enrollment: 'vantu_credit_insights', logger });
  const finishTask = useChecklistOptimisticCacheUpdate();
  const [readMilestone] = useLazyGetMilestoneByNameQuery();

  return async () => {
    await awaitEnrollment();
    const { data } = await readMilestone({ name: 'CREDIT_SCORE_FTUX', userId });
    return () => {
      finishTask('enroll-in-credit-insights');
      if (!data?.milestone || data.milestone.is_celebrated) {
        return landOn(navigation, SCORE_LANDING);
      }
      rememberWelcome('CREDIT_SCORE_FTUX', userId);
      const app = navigation.getParent();
      landOn(navigation, HOME_LANDING);
      app?.navigate('CreditBuilderDetail', {
        screen: 'CreditScoreFTUX',
        params: { milestoneId: data.milestone.milestone_id },
      });
    };
  };
}
