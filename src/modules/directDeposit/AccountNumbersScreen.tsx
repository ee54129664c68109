/*
 * Lists the pockets that useAccountNumbers returns as collapsible cards with their routing and
 * account numbers. Which card is open is derived from the customer's choice, or from the checking
 * pocket as long as there is none.
 */
import { useState } from 'react';
import { Divider } from 'vantu-ui/atoms/Divider';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { AccountNumberCells } from '@/components/accountNumbers/AccountNumberCells';
import { CollapsibleCard } from '@/components/CollapsibleCard';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAccountNumbers } from './useAccountNumbers';

/** The numbers of each pocket that has its own, one pocket open at a time. */
export function AccountNumbersScreen() {
  const { pockets, checking, isFetching, refetch } = useAccountNumbers();
  const [chosenId, setChosenId] = useState<string>();
  // Derived on each render and not put into the state at the start, because checking may be
  // unknown on the first render and would then never open. With pockets “a” (checking) and “b”,
  // “a” is open at first; pressing “b” opens it and closes “a”. Pressing the open card sets the
  // same id again, so it stays open.
  const expandedId = chosenId ?? checking?.pocket_id;
  return (
    <ScrollLayout testID="account-numbers">
      <Loaded
        // The list may follow a new account late.
        query={{ currentData: pockets.length > 0 ? pockets : undefined, isFetching }}
        skeleton={<CardSectionSkeleton numberOfCells={2} testID="account-numbers-skeleton" />}
        failedTitle={templateTs1('accountNumbersLoadFailedTitle')}
        failedTestID="account-numbers-load-failed"
        onRetry={refetch}
      >
        {(reachable) =>
          reachable.map((pocket) => (
            <CollapsibleCard
              key={pocket.pocket_id}
              header={pocket.name}
              isExpanded={pocket.pocket_id === expandedId}
              onPress={() => setChosenId(pocket.pocket_id)}
              testID={`account-numbers-${pocket.pocket_id}`}
            >
              <Divider />
              <AccountNumberCells
                pocket={pocket}
                analyticsNames={{ routing: 'CopyRoutingNumber', account: 'CopyAccountNumber' }}
                testID={`account-numbers-${pocket.pocket_id}`}
              />
            </CollapsibleCard>
          ))
        }
      </Loaded>
    </ScrollLayout>
  );
}
