import { Card } from 'vantu-ui/molecules/cards/Card';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface LoadFailedCardProps {
  /** What couldn't be loaded. */
  title: string;
  onRetry: () => unknown;
  testID: string;
}

/** Stands where something would be that couldn't be fetched. */
export const LoadFailedCard = ({ title, onRetry, testID }: LoadFailedCardProps) => (
  <Card marginTop="m" testID={testID}>
    <ListMessage
      title={title}
      text={templateTs1('loadFailedText')}
      buttonText={templateTs1('loadFailedRetry')}
      onPress={onRetry}
      analytics={['LoadFailedRetry']}
      testID={`${testID}-message`}
    />
  </Card>
);
