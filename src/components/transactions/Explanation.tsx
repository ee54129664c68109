import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';

/** Why an order is as it is, between its amount and its details. */
export const Explanation = ({ title, text }: { title: string; text: string }) => (
  <Box marginHorizontal="s" marginBottom="l">
    <Text variant="title-s-bold" color="contentPrimary" marginBottom="tiny">
      {title}
    </Text>
    <Text variant="title-xs-regular" color="contentSecondary">
      {text}
    </Text>
  </Box>
);
