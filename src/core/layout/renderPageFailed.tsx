import { Box } from 'vantu-ui/atoms/Box';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LoadFailedMessage } from './LoadFailedMessage';
import './strings';

/** Stands in place of a page of the web that couldn't be loaded. */
export const renderPageFailed = (loadAnew: () => void) => (
  <Box flex={1} justifyContent="center" backgroundColor="backgroundSecondary">
    <LoadFailedMessage
      title={templateTs1('pageLoadFailedTitle')}
      onRetry={loadAnew}
      testID="page-load-failed"
    />
  </Box>
);
