/*
 * Fills its space with a centred message that the details could not be loaded and a link that
 * calls onRetry. It keeps no state, so reloading is up to the caller.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export const DetailsFailed = ({ onRetry }: { onRetry: () => void }) => (
  <Box flex={1} alignItems="center" justifyContent="center" gap="m" padding="xl">
    <Text variant="body-m-regular" color="contentSecondary" accessibilityLiveRegion="polite">
      {templateTs1('profileDetailsFailed')}
    </Text>
    <Link
      label={templateTs1('profileDetailsRetry')}
      variant="title-s-bold"
      onPress={onRetry}
      testID="profile-details-retry"
    />
  </Box>
);
