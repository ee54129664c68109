import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/components/productCards/strings';

/** For customers who hold nothing that the home screen shows. */
export const NoProducts = () => (
  <Box flexGrow={1} justifyContent="center" alignItems="center" gap="tiny" padding="xl">
    <Text variant="title-m-bold" textAlign="center" accessibilityRole="header">
      {templateTs1('homeNoProductsHeader')}
    </Text>
    <Text variant="body-m-regular" color="contentSecondary" textAlign="center">
      {templateTs1('homeNoProductsBody')}
    </Text>
  </Box>
);
