/*
 * Puts `Loaded` inside the page's gutter and, when older data is still shown although the last
 * reading failed, a line above it that says so. A link in that line repeats the failed reads.
 * Without data there is no such line, as `Loaded` then shows the failure itself.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { lastReadingFailed } from '@/core/api/reading';
import { useRepeatFailedReads } from '@/core/api/repeatFailedReads';
import { templateTs1 } from '@/core/strings/templateTs1';
import { Loaded, type LoadedProps } from './Loaded';
import './strings';

/**
 * `failedTestID` is left out because it is derived: a `testID` of 'cards' gives
 * 'cards-load-failed', and 'cards-outdated' for the line above the content.
 */
interface LoadedContentProps<Data> extends Omit<LoadedProps<Data>, 'failedTestID'> {
  /** Said above content that couldn't be read anew. */
  outdatedText: string;
  testID: string;
}

/** What `Loaded` draws, as a page's content that says where it may be out of date. */
export function LoadedContent<Data>(props: LoadedContentProps<Data>) {
  const { outdatedText, testID, ...loaded } = props;
  // Takes no `onRetry`, so the link repeats failed reads and nothing more; the caller's `onRetry`
  // goes on to `Loaded` for its failure card.
  const repeat = useRepeatFailedReads();
  return (
    <Box paddingHorizontal="gutter">
      {loaded.query.currentData !== undefined && lastReadingFailed(loaded.query) ? (
        <Text
          variant="body-s-regular"
          color="contentSecondary"
          textAlign="center"
          marginBottom="m"
          accessibilityLiveRegion="polite"
          testID={`${testID}-outdated`}
        >
          {outdatedText}{' '}
          <InlineLink
            onPress={repeat}
            analytics={['LoadFailedRetry']}
            testID={`${testID}-outdated-retry`}
          >
            {templateTs1('loadFailedRetry')}
          </InlineLink>
        </Text>
      ) : null}
      <Loaded {...loaded} failedTestID={`${testID}-load-failed`} />
    </Box>
  );
}
