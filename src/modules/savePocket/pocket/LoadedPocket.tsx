import type { ReactNode } from 'react';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints';
import './strings';
import type { usePocket } from './usePocket';

type LoadedPocketProps = ReturnType<typeof usePocket> & {
  skeleton: ReactNode;
  children: (pocket: BankingPocket) => ReactNode;
};

/** What a page shows of its pocket; a link may lead to one that is gone. */
export function LoadedPocket(props: LoadedPocketProps) {
  const { pocket, isLoading, hasFailed, skeleton, children } = props;
  if (pocket) return children(pocket);
  if (isLoading) return skeleton;
  if (hasFailed) {
    return (
      <LoadFailedCard
        title={templateTs1('savePocketLoadFailed')}
        testID="save-pocket-load-failed"
      />
    );
  }
  return (
    <Card testID="save-pocket-gone">
      <ListMessage
        title={templateTs1('savePocketGoneTitle')}
        text={templateTs1('savePocketGoneText')}
      />
    </Card>
  );
}
