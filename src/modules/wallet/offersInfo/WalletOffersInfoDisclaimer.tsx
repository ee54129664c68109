import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { positionKey } from 'vantu-ui/utils/positionKey';

interface WalletOffersInfoDisclaimerProps {
  /** Texts, and words that open a page. */
  disclaimerParts: readonly (string | { text: string; url: string; testID?: string })[];
}

export const WalletOffersInfoDisclaimer = ({
  disclaimerParts,
}: WalletOffersInfoDisclaimerProps) => (
  <Box
    flexDirection="row"
    flexWrap="wrap"
    justifyContent="center"
    columnGap="tiny"
    marginHorizontal="xxl"
    marginBottom="m"
  >
    {disclaimerParts.map((part, index) => (
      <Text key={positionKey('part', index)} variant="title-xs-regular" color="contentSecondary">
        {typeof part === 'string' ? (
          part.trim()
        ) : (
          <InlineLink
            accessibilityRole="link"
            color="contentSecondary"
            weight="bold"
            onPress={() => openUrlInBrowser(part.url)}
            testID={part.testID}
          >
            {part.text.trim()}
          </InlineLink>
        )}
      </Text>
    ))}
  </Box>
);
