import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LoansPageSkeleton } from './LoansPageSkeleton';
import { useLoans } from './useLoans';

/** A tab of the loans screen, whose content rests on the customer's loans. */
export function LoansPage({ children }: { children: ReactNode }) {
  const { isKnown, hasFailed, refetch } = useLoans();
  return (
    <Box paddingHorizontal="gutter">
      {hasFailed && isKnown ? (
        <Text
          variant="body-s-regular"
          color="contentSecondary"
          textAlign="center"
          marginBottom="m"
          accessibilityLiveRegion="polite"
          testID="loans-outdated"
        >
          {templateTs1('loansOutdated')}
        </Text>
      ) : null}
      {hasFailed && !isKnown ? (
        <LoadFailedCard
          title={templateTs1('loansLoadFailed')}
          onRetry={refetch}
          testID="loans-load-failed"
        />
      ) : null}
      {isKnown ? children : null}
      {isKnown || hasFailed ? null : <LoansPageSkeleton />}
    </Box>
  );
}
