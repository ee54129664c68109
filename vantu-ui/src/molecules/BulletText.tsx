import { Box } from '../atoms/Box';
import { Spacer } from '../atoms/Spacer';
import { Text } from '../atoms/Text';

const LOOK = { variant: 'body-s-regular', color: 'contentSecondary' } as const;

/** One line of a bulleted list. */
export const BulletText = ({ text, testId }: { text: string; testId?: string }) => (
  <Box flexDirection="row" paddingLeft="_button_small_py" marginBottom="m" testID={testId}>
    <Text {...LOOK}>•</Text>
    <Spacer horizontal="_button_small_py" />
    <Text {...LOOK} flex={1}>
      {text}
    </Text>
  </Box>
);
