import { useState } from 'react';
import type { ButtonProps } from 'vantu-ui/molecules/button/Button';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { isNotFound } from '@/core/api/apiErrorPredicates';
import { useRepeatFailedReads } from '@/core/api/repeatFailedReads';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLoadFailedText } from './useLoadFailedText';
import './strings';

export interface LoadFailedMessageProps {
  /** What couldn't be loaded. */
  title: string;
  /** What to say of it, other than what to do. */
  text?: string;
  /** What is to begin anew beside the reads that have failed. */
  onRetry?: () => unknown;
  /** Why it failed, where there may be no such thing. */
  error?: unknown;
  buttonColor?: ButtonProps['color'];
  testID: string;
}

/** Stands among rows, or in a sheet, for what couldn't be fetched. */
export function LoadFailedMessage({ onRetry, error, ...message }: LoadFailedMessageProps) {
  const repeat = useRepeatFailedReads(onRetry);
  const whatToDo = useLoadFailedText();
  // Where something is read every few seconds, the message stands until it comes.
  const [isBusy, setIsBusy] = useState(false);
  if (isNotFound(error)) {
    return (
      <ListMessage
        title={templateTs1('notFoundTitle')}
        text={templateTs1('notFoundText')}
        testID={message.testID}
      />
    );
  }
  return (
    <ListMessage
      {...message}
      text={message.text ?? whatToDo}
      buttonText={templateTs1('loadFailedRetry')}
      isBusy={isBusy}
      onPress={() => {
        setIsBusy(true);
        void repeat().finally(() => setIsBusy(false));
      }}
      analytics={['LoadFailedRetry']}
    />
  );
}
