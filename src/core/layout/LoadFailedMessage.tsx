import type { ButtonProps } from 'vantu-ui/molecules/button/Button';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { useRepeatFailedReads } from '@/core/api/repeatFailedReads';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export interface LoadFailedMessageProps {
  /** What couldn't be loaded. */
  title: string;
  /** What is to begin anew beside the reads that have failed. */
  onRetry?: () => unknown;
  buttonColor?: ButtonProps['color'];
  testID: string;
}

/** Stands among rows, or in a sheet, for what couldn't be fetched. */
export const LoadFailedMessage = ({ onRetry, ...message }: LoadFailedMessageProps) => (
  <ListMessage
    {...message}
    text={templateTs1('loadFailedText')}
    buttonText={templateTs1('loadFailedRetry')}
    onPress={useRepeatFailedReads(onRetry)}
    analytics={['LoadFailedRetry']}
  />
);
