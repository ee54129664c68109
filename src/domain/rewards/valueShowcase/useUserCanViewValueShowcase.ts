import { selectFeatureUserCanViewValueShowcase } from '@/core/bankingUser/bankingFeatureSelectors';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';

export const useUserCanViewValueShowcase = (): boolean =>
  useAppSelector(
    (state) => selectFeatureUserCanViewValueShowcase(state) && selectIsBankingActiveUser(state),
  );
