import type { ReactNode } from 'react';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { latest } from '@/core/api/reading';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints';
import './strings';
import type { usePocket } from './usePocket';

type LoadedPocketProps = ReturnType<typeof usePocket> & {
  skeleton: ReactNode;
  children: (pocket: BankingPocket) => ReactNode;
};

/** What a page shows of its pocket; a link may lead to one that is gone. */
export function LoadedPocket({ pocket, query, skeleton, children }: LoadedPocketProps) {
  if (pocket) return children(pocket);
  return (
    <Loaded
      query={latest(query)}
      skeleton={skeleton}
      failedTitle={templateTs1('savePocketLoadFailed')}
      failedTestID="save-pocket-load-failed"
    >
      {() => (
        <Card testID="save-pocket-gone">
          <ListMessage
            title={templateTs1('savePocketGoneTitle')}
            text={templateTs1('savePocketGoneText')}
          />
        </Card>
      )}
    </Loaded>
  );
}
