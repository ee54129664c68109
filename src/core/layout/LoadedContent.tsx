import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { LoadFailedCard } from './LoadFailedCard';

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
          {props.outdatedText}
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
