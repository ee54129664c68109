import {
  selectIsActiveCreditBuilderUser,
  selectIsCreditInsightsUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { creditBuilderStatusOf } from './creditBuilderStatusOf';
import { useCreditBuilderAutoPaySummary } from './useCreditBuilderAutoPaySummary';
import { useDefaultCreditBuilderPocket } from './useDefaultCreditBuilderPocket';

export function useCreditBuilderStatus() {
  const { pocket } = useDefaultCreditBuilderPocket();
  const { isAutoPayAtRisk } = useCreditBuilderAutoPaySummary();
  return {
    ...creditBuilderStatusOf(pocket, isAutoPayAtRisk),
    isActiveCreditBuilderUser: useAppSelector(selectIsActiveCreditBuilderUser),
    isCreditInsightsUser: useAppSelector(selectIsCreditInsightsUser),
  };
}
