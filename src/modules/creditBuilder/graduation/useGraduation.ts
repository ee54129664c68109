import { useEffect } from 'react';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import {
  useGetMilestoneByNameQuery,
  useUpdateMilestoneMutation,
} from '@/core/milestones/milestonesApi';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetCreditBuilderPocketsQuery } from '@/domain/creditBuilder/creditBuilderPocketsApi';
import { useDefaultCreditBuilderPocket } from '@/domain/creditBuilder/creditBuilderSelectors';
import { useCreditBuilderSavings } from '@/domain/creditBuilder/useCreditBuilderSavings';

/** Anybody can follow the link, so the back end says who has finished. */
export function useGraduation() {
  const userId = useAppSelector(selectUserId);
  const lookup = useGetMilestoneByNameQuery(
    { name: 'CREDIT_BUILDER_COMPLETION', userId },
    { refetchOnMountOrArgChange: true },
  );
  const { pocketIds, pocket } = useDefaultCreditBuilderPocket();
  const pockets = useGetCreditBuilderPocketsQuery({ pocketIds }, { skip: !pocketIds });
  const milestone = lookup.currentData?.milestone;
  const isLoading = (lookup.isFetching && !milestone) || pockets.isLoading;

  const [updateMilestone] = useUpdateMilestoneMutation();
  const newMilestoneId = milestone?.is_celebrated ? undefined : milestone?.milestone_id;
  useEffect(() => {
    if (!newMilestoneId) return;
    void updateMilestone({ milestone_id: newMilestoneId, user_id: userId, is_celebrated: true });
  }, [newMilestoneId, userId, updateMilestone]);

  const hasGraduated = milestone !== undefined;
  useLoadEvent('CreditBuilderGraduation', {
    status: isLoading ? 'loading' : 'loaded',
    properties: { HasGraduated: hasGraduated },
  });
  return {
    isLoading,
    hasFailed: lookup.isError && !hasGraduated,
    retry: lookup.refetch,
    hasGraduated,
    saved: useCreditBuilderSavings(pocket).amount,
    installments: pocket?.credit_builder_loan_terms?.installments,
  };
}
