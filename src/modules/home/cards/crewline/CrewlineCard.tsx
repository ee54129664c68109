import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CrewlineCardSuccess } from '@/modules/crewline/CrewlineCardSuccess';
import { useAdvanceEligibilityQuery } from '@/modules/crewline/crewlineApi';
import { useRefreshWithHome } from '../../firstLevel/refreshHome';
import { useCrewlineL1Queries } from '../../firstLevel/useCrewlineL1Queries';
import { BankCardError } from '../BankCardError';
import { CrewlineCardSkeleton } from './CrewlineCardSkeleton';
import '../../strings';

export function CrewlineCard() {
  const { refetch } = useCrewlineL1Queries();
  useRefreshWithHome(refetch);
  const { data, isLoading, isFetching, isError } = useAdvanceEligibilityQuery();
  if (isLoading || (isFetching && !data)) return <CrewlineCardSkeleton />;
  if (isError) return <CrewlineCardError onRetry={() => void refetch()} />;
  return data ? <CrewlineCardSuccess isHomeScreen /> : null;
}

const CrewlineCardError = ({ onRetry }: { onRetry: () => void }) => (
  <AnimatedBox>
    <BankCardError
      eyebrow={templateTs1('vantuCrewlineTitle')}
      bodyHeader={templateTs1('bankCardErrorTitle')}
      bodyText={templateTs1('bankCardErrorBody')}
      onRetry={onRetry}
      testID="crewline-card-error"
    />
  </AnimatedBox>
);
