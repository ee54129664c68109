import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Which card it is, and what it is for. */
export const CardDescription = ({ lastFour, text }: { lastFour?: string; text: string }) => (
  <Box marginVertical="m" gap="tiny">
    {lastFour ? (
      <Text variant="title-xs-medium" color="contentSecondary" textAlign="center">
        {templateTs1('creditCardLastFour', { lastFour })}
      </Text>
    ) : null}
    <Text variant="body-s-regular" color="contentSecondary" textAlign="center">
      {text}
    </Text>
  </Box>
);
