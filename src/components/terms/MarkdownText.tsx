import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { positionKey } from 'vantu-ui/utils/positionKey';

interface MarkdownTextProps {
  children: string;
  color?: ColorKey;
  testID?: string;
}

const BETWEEN_PARAGRAPHS = /\n\s*\n/;
const STRONG = /\*\*([\s\S]+?)\*\*/;

/** The paragraphs of a text from the back end, with its **strong** words: all that terms make use of. */
export const MarkdownText = ({ children, color, testID }: MarkdownTextProps) => (
  <Box gap="xs" testID={testID}>
    {children
      .trim()
      .split(BETWEEN_PARAGRAPHS)
      .map((paragraph, position) => (
        <Text key={positionKey(paragraph, position)} variant="body-s-regular" color={color}>
          {paragraph.split(STRONG).map((run, index) =>
            // What the pattern has caught stands between the rest.
            index % 2 === 1 ? (
              <Text key={positionKey(run, index)} variant="body-s-bold" color={color}>
                {run}
              </Text>
            ) : (
              run
            ),
          )}
        </Text>
      ))}
  </Box>
);
