import { Box } from '../atoms/Box';
import { Spacer } from '../atoms/Spacer';
import { Text } from '../atoms/Text';

const LOOK = { variant: 'body-s-regular', color: 'contentSecondary' } as const;

interface BulletTextProps {
  text: string;
  /** Begins the line, in bold. */
  textLabel?: string;
  testId?: string;
}

/** One line of a bulleted list. */
export const BulletText = ({ text, textLabel, testId }: BulletTextProps) => (
  <Box flexDirection="row" paddingLeft="_button_small_py" marginBottom="m" testID={testId}>
    <Text {...LOOK}>•</Text>
    <Spacer horizontal="_button_small_py" />
    <Text {...LOOK} flex={1}>
      {textLabel ? <Text style={{ fontWeight: '700' }}>{`${textLabel} `}</Text> : null}
      {text}
    </Text>
  </Box>
);
