import type { ReactNode } from 'react';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { LoadedPocket } from '../LoadedPocket';
import { usePocket } from '../usePocket';

interface PocketToChangeProps {
  pocketId: string;
  /** A whole page, which comes once the pocket is known. */
  children: (pocket: BankingPocket) => ReactNode;
}

/** Pages that change a pocket begin with how it is. */
export function PocketToChange({ pocketId, children }: PocketToChangeProps) {
  const loaded = usePocket(pocketId);
  if (loaded.pocket) return children(loaded.pocket);
  return (
    <ScrollLayout testID="save-pocket-to-change">
      <LoadedPocket
        {...loaded}
        skeleton={<CardSectionSkeleton numberOfCells={2} testID="save-pocket-to-change-skeleton" />}
      >
        {children}
      </LoadedPocket>
    </ScrollLayout>
  );
}
