import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { GrovaneSpendCard } from '@/components/cards/art/creditCards';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** The card that may be offered in place of the one above. */
export const GrovaneSpendCardSection = () => (
  <Box marginBottom="m">
    <Box flexDirection="row" alignItems="center" margin="m" gap="xl">
      <GrovaneSpendCard width={111} height={70} />
      <Box flex={1}>
        <Text variant="title-xs-medium">{templateTs1('grovaneSpendCard')}</Text>
        <Text variant="title-s-bold" marginTop="xtiny" marginBottom="tiny">
          {templateTs1('creditCardInterstitialGrovaneSpendCardTitle')}
        </Text>
        <Text variant="title-xs-regular">
          {templateTs1('creditCardInterstitialGrovaneSpendCardSubtitle')}
        </Text>
      </Box>
    </Box>
    <Text variant="title-xs-regular" color="contentTertiary" marginHorizontal="m">
      {templateTs1('creditCardInterstitialGrovaneSpendCardDisclaimer')}
    </Text>
  </Box>
);
