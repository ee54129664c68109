import { Card } from 'vantu-ui/molecules/cards/Card';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { useRepeatFailedReads } from '@/core/api/repeatFailedReads';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface LoadFailedCardProps {
  /** What couldn't be loaded. */
  title: string;
  /** What is to begin anew beside the reads that have failed. */
  onRetry?: () => unknown;
  testID: string;
}

/** Stands where something would be that couldn't be fetched. */
export function LoadFailedCard({ title, onRetry, testID }: LoadFailedCardProps) {
  const repeat = useRepeatFailedReads(onRetry);
  return (
    <Card marginTop="m" testID={testID}>
      <ListMessage
        title={title}
        text={templateTs1('loadFailedText')}
        buttonText={templateTs1('loadFailedRetry')}
        onPress={repeat}
        analytics={['LoadFailedRetry']}
        testID={`${testID}-message`}
      />
    </Card>
  );
}
