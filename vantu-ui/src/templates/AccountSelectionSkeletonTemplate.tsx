import type { ReactNode } from 'react';
import { CardSectionSkeleton } from './CardSectionSkeleton';

interface AccountSelectionSkeletonTemplateProps {
  children: ReactNode;
  hide?: boolean;
  isLoading?: boolean;
  numberOfCells?: number;
  testID?: string;
}

/** A list of accounts to pick from, or its placeholder while they load. */
export function AccountSelectionSkeletonTemplate(props: AccountSelectionSkeletonTemplateProps) {
  const { children, hide, isLoading, numberOfCells = 1, testID } = props;
  if (hide) return null;
  if (!isLoading) return children;
  return (
    <CardSectionSkeleton
      marginBottom="s"
      numberOfCells={numberOfCells}
      testID={`${testID}-skeleton`}
    />
  );
}
