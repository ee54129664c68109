import type { ReactNode } from 'react';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { CellTemplate } from '@/components/transactions/CellTemplate';
import type { TransactionListTransaction } from '@/domain/transactions/TransactionListTransaction';

type Props = { transaction: TransactionListTransaction; description: ReactNode };

/** Another transaction, with a word on what it has to do with this one. */
export const LinkedDescTransaction = ({ transaction, description }: Props) => (
  <>
    <Card marginBottom="tiny">
      <CellTemplate item={transaction} testID="linked-desc-transaction" />
    </Card>
    {description}
    <Spacer vertical="l" />
  </>
);
