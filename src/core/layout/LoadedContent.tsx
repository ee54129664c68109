import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { useRepeatFailedReads } from '@/core/api/repeatFailedReads';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LoadFailedCard } from './LoadFailedCard';
import './strings';

interface LoadedContentProps {
  /** What it shows is there, maybe from an earlier time. */
  isKnown: boolean;
  hasFailed: boolean;
  /** What is to begin anew beside the reads that have failed. */
  onRetry?: () => unknown;
  /** Why it failed, where there may be no such thing. */
  error?: unknown;
  failedTitle: string;
  /** Said above content that couldn't be read anew. */
  outdatedText: string;
  skeleton: ReactNode;
  children: ReactNode;
  testID: string;
}

/** A page's content as far as it is known: never empty while it loads or after it has failed. */
export function LoadedContent(props: LoadedContentProps) {
  const { isKnown, hasFailed, testID } = props;
  const repeat = useRepeatFailedReads(props.onRetry);
  return (
    <Box paddingHorizontal="gutter">
      {hasFailed && isKnown ? (
        <Text
          variant="body-s-regular"
          color="contentSecondary"
          textAlign="center"
          marginBottom="m"
          accessibilityLiveRegion="polite"
          testID={`${testID}-outdated`}
        >
          {props.outdatedText}{' '}
          <InlineLink
            onPress={repeat}
            analytics={['LoadFailedRetry']}
            testID={`${testID}-outdated-retry`}
          >
            {templateTs1('loadFailedRetry')}
          </InlineLink>
        </Text>
      ) : null}
      {hasFailed && !isKnown ? (
        <LoadFailedCard
          title={props.failedTitle}
          onRetry={props.onRetry}
          error={props.error}
          testID={`${testID}-load-failed`}
        />
      ) : null}
      {isKnown ? props.children : null}
      {isKnown || hasFailed ? null : props.skeleton}
    </Box>
  );
}
