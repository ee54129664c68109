/*
 * Tells the customer in a single cell that there are no statements, with a second text that may
 * wrap; the cell has no press handler.
 */
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import { templateTs1 } from '@/core/strings/templateTs1';

export const NoStatementsCard = () => (
  <Card marginTop="m">
    <SmallCell
      leftColumnPrimaryLabel={templateTs1('statementsNoStatementAvailableText')}
      leftColumnSecondaryLabel={templateTs1('statementsNotifyYouText')}
      multilineSecondaryLabel
      chevron={false}
      testID="no-statements"
    />
  </Card>
);
