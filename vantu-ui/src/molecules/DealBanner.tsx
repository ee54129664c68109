/*
 * Renders a rounded row with a badge icon and the offer, with the link nested in the same text so
 * that it wraps along with the words. Without `bannerLinkText` the offer stands alone.
 */
import { AnimatedBox } from '../atoms/AnimatedBox';
import { Box, type BoxProps } from '../atoms/Box';
import { InlineLink } from '../atoms/InlineLink';
import { Text } from '../atoms/Text';
import { VANTUIcon } from '../atoms/VANTUIcon';
import type { ColorKey } from '../theme/colors';

export interface DealBannerProps
  extends Pick<BoxProps, 'marginTop' | 'marginLeft' | 'marginRight' | 'marginVertical'> {
  /** The offer; without it there is no banner. */
  bannerText?: string;
  bannerLinkText?: string;
  /**
   * Reached only through the link, so it has no effect without `bannerLinkText`.
   */
  onLinkPress?: () => void;
  iconColor?: ColorKey;
  /**
   * The link gets this id as it stands; the icon and the text get it with `-banner-icon` and
   * `-banner-text` added.
   */
  testID?: string;
}

/** A strip with an offer and the link to its terms. */
export function DealBanner(props: DealBannerProps) {
  // `margins` is spread last on the row, and by type it can hold only outer spacing.
  const { bannerText, bannerLinkText, onLinkPress, iconColor, testID, ...margins } = props;
  if (!bannerText) return null;
  return (
    <AnimatedBox>
      <Box
        flexDirection="row"
        alignItems="center"
        gap="xs"
        padding="s"
        borderRadius={16}
        backgroundColor="backgroundTertiary"
        {...margins}
      >
        <VANTUIcon
          name="GenericRewardsBadgeWithoutPadding"
          color={iconColor}
          testID={`${testID}-banner-icon`}
        />
        <Text variant="title-xs-bold" flex={1} testID={`${testID}-banner-text`}>
          {`${bannerText} `}
          {bannerLinkText ? (
            <InlineLink color="contentTertiary" onPress={onLinkPress} testID={testID}>
              {bannerLinkText}
            </InlineLink>
          ) : null}
        </Text>
      </Box>
    </AnimatedBox>
  );
}
