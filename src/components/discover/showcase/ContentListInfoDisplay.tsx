/*
 * Draws the heading block above a list: an eyebrow, a title, and a row that holds a lead-in text
 * and a link. A part whose text is missing or empty is left out, so a caller passes just what it
 * has. With no texts at all, the outer box is still drawn, but empty.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';

interface ContentListInfoDisplayProps {
  eyebrow?: string;
  title?: string;
  /** What the link says. */
  linkContent?: string;
  /** Stands before the link. */
  linkSubContent?: string;
  /**
   * Reaches the link alone, so it has no effect when linkContent is missing.
   */
  onPress?: () => void;
  /**
   * Prefix for the ids of the parts: "offers" gives "offers-title" for the title and
   * "offers-content" for the link.
   */
  testID: string;
}

/** Heads a list of cards, and leads on from it. */
export function ContentListInfoDisplay(props: ContentListInfoDisplayProps) {
  const { eyebrow, title, linkContent, linkSubContent, onPress, testID } = props;
  return (
    <Box testID={testID}>
      {eyebrow ? (
        <Text variant="title-xs-bold" color="contentPrimary" testID={`${testID}-eyebrow`}>
          {eyebrow}
        </Text>
      ) : null}
      {title ? (
        <Text variant="title-l-bold" accessibilityRole="header" testID={`${testID}-title`}>
          {title}
        </Text>
      ) : null}
      {linkContent || linkSubContent ? (
        <Box flexDirection="row" alignItems="center">
          {linkSubContent ? (
            <Text
              variant="title-xs-medium"
              color="contentSecondary"
              testID={`${testID}-sub-content`}
            >
              {`${linkSubContent} `}
            </Text>
          ) : null}
          {linkContent ? (
            <Link label={linkContent} onPress={onPress} testID={`${testID}-content`} />
          ) : null}
        </Box>
      ) : null}
    </Box>
  );
}
