import { Card } from 'vantu-ui/molecules/cards/Card';
import { LoadFailedMessage, type LoadFailedMessageProps } from './LoadFailedMessage';

/** Stands where something would be that couldn't be fetched. */
export const LoadFailedCard = ({ testID, ...message }: LoadFailedMessageProps) => (
  <Card marginTop="m" testID={testID}>
    <LoadFailedMessage {...message} testID={`${testID}-message`} />
  </Card>
);
