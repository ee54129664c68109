import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { BankCardError } from '@/components/productCards/ProductCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAdvanceEligibilityQuery } from '@/domain/crewline/crewlineApi';
import { useRefreshWithHome } from '@/domain/home/refreshHome';
import { CrewlineCardSuccess } from '@/modules/crewline/CrewlineCardSuccess';
import { CrewlineCardSkeleton } from './cardSkeletons';
import { useCrewlineL1Queries } from './useCrewlineL1Queries';
import '@/components/productCards/strings';

export function CrewlineCard() {
  const { refetch } = useCrewlineL1Queries();
  useRefreshWithHome(refetch);
  const { data, isLoading, isFetching, isError } = useAdvanceEligibilityQuery();
  if (isLoading || (isFetching && !data)) return <CrewlineCardSkeleton />;
  if (isError) return <CrewlineCardError />;
  return data ? <CrewlineCardSuccess isHomeScreen /> : null;
}

const CrewlineCardError = () => (
  <AnimatedBox>
    <BankCardError
      eyebrow={templateTs1('vantuCrewlineTitle')}
      bodyHeader={templateTs1('bankCardErrorTitle')}
      bodyText={templateTs1('bankCardErrorBody')}
      testID="crewline-card-error"
    />
  </AnimatedBox>
);
