/*
 * Draws a banner in one row: an icon, a text and a link. The text's box takes the width that the
 * other two leave, so a long text wraps instead of pushing the link out. What it says and where
 * the link leads are up to the caller.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { Card } from 'vantu-ui/molecules/cards/Card';
import type { ProductName } from 'vantu-ui/theme/productNames';

interface Props {
  icon: IconName;
  text: string;
  linkText: string;
  onLinkPress: () => void;
  linkAnalytics: AnalyticsPair;
  /**
   * Passed to the link alone; 'Cash' if left out.
   */
  product?: ProductName;
  /**
   * The icon, the row and the text add their own endings to it.
   */
  testID: string;
}

/** Says in one line where a new card is. */
export const CardTrackerBannerComponent = (props: Props) => (
  <Card variant="flat" backgroundColor="gray800" testID={props.testID}>
    <Box
      flexDirection="row"
      alignItems="center"
      gap="s"
      paddingVertical="s"
      testID={`${props.testID}-container`}
    >
      <VANTUIcon
        name={props.icon}
        size="s"
        color="contentPrimary"
        testID={`${props.testID}-icon`}
      />
      <Box flex={1}>
        <Text variant="title-xs-medium" color="contentPrimary" testID={`${props.testID}-body-text`}>
          {props.text}
        </Text>
      </Box>
      <Link
        analytics={props.linkAnalytics}
        onPress={props.onLinkPress}
        label={props.linkText}
        product={props.product ?? 'Cash'}
        testID={props.testID}
      />
    </Box>
  </Card>
);
