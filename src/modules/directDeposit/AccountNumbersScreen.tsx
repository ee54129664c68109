import { useState } from 'react';
import { Divider } from 'vantu-ui/atoms/Divider';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { AccountNumberCells } from '@/components/accountNumbers/AccountNumberCells';
import { CollapsibleCard } from '@/components/CollapsibleCard';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAccountNumbers } from './useAccountNumbers';

/** The numbers of each pocket that has its own, one pocket open at a time. */
export function AccountNumbersScreen() {
  const { pockets, checking, hasFailed } = useAccountNumbers();
  const [chosenId, setChosenId] = useState<string>();
  const expandedId = chosenId ?? checking?.pocket_id;
  return (
    <ScrollLayout testID="account-numbers">
      {pockets.map((pocket) => (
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
      ))}
      {hasFailed ? (
        <LoadFailedCard
          title={templateTs1('accountNumbersLoadFailedTitle')}
          testID="account-numbers-load-failed"
        />
      ) : null}
      {pockets.length > 0 || hasFailed ? null : (
        <CardSectionSkeleton numberOfCells={2} testID="account-numbers-skeleton" />
      )}
    </ScrollLayout>
  );
}
