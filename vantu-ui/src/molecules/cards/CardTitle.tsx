/*
 * Draws a heading row with the title and highlight on the left and, if there is a link text, the
 * link and a count on the right. The left part takes all the spare width, which pushes the link to
 * the far edge.
 */
import type { ReactNode } from 'react';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { Box } from '../../atoms/Box';
import { Link } from '../../atoms/Link';
import { Text } from '../../atoms/Text';

interface CardTitleProps {
  title: string;
  /** Stands right after the title. */
  highlight?: ReactNode;
  /**
   * Without it, or with an empty text, the whole right side is left out, the count included.
   */
  link?: string;
  /**
   * Goes to the link alone; the title doesn't answer a press.
   */
  onPress?: () => void;
  analytics?: AnalyticsPair;
  /** Counted after the link. */
  itemCount?: number;
  /**
   * Passed to title, link and count alike, but a link or count that isn't given gets no
   * placeholder.
   */
  skeleton?: boolean;
  testID?: string;
}

/** The line above a card. */
export function CardTitle(props: CardTitleProps) {
  const { title, highlight, link, onPress, analytics, itemCount, skeleton, testID } = props;
  return (
    <Box flexDirection="row" paddingTop="s" paddingBottom="xs" testID={`${testID}-box`}>
      <Box flex={1} flexDirection="row" alignItems="center">
        <Text
          variant="title-s-bold"
          color="contentPrimary"
          accessibilityRole="header"
          paddingEnd="tiny"
          skeleton={skeleton}
          skeletonOptions={{ width: 76 }}
          testID={testID}
        >
          {title}
        </Text>
        {highlight}
      </Box>
      {link ? (
        <Box flexDirection="row" alignItems="center" justifyContent="center">
          <Link
            label={link}
            variant="title-xs-medium"
            onPress={onPress}
            analytics={analytics}
            skeleton={skeleton}
            skeletonOptions={{ width: 50 }}
            testID={testID}
          />
          {itemCount ? (
            <Text
              variant="title-xs-regular"
              color="contentTertiary"
              skeleton={skeleton}
              testID={`${testID}-counter`}
            >
              {` (${itemCount})`}
            </Text>
          ) : null}
        </Box>
      ) : null}
    </Box>
  );
}
