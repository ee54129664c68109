import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { DetailsRow } from '@/components/transactions/DetailsRow';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/globalTransfer/strings';

interface GlobalTransferDetailsCardProps {
  /** A cell without a value is left out. */
  cellList: { testID: string; leftColumnPrimary: string; leftColumnSecondary?: string }[];
  sectionTitle?: string;
  testID: string;
}

/** One part of a transfer's receipt. */
export function GlobalTransferDetailsCard(props: GlobalTransferDetailsCardProps) {
  const { sectionTitle = templateTs1('globalTransferReceiverDetailsTitle'), testID } = props;
  const cells = props.cellList.filter((cell) => cell.leftColumnSecondary);
  if (cells.length === 0) return null;
  return (
    <>
      <SectionTitle size="tiny" title={sectionTitle} testID="global-transfer-details-card" />
      <Card testID={`${testID}-card`}>
        {cells.map((cell, index) => (
          <DetailsRow
            key={cell.testID}
            title={cell.leftColumnPrimary}
            subtitle={cell.leftColumnSecondary ?? ''}
            borderBottom={index < cells.length - 1}
            testID={`${testID}-${cell.testID}-cell`}
          />
        ))}
      </Card>
    </>
  );
}
