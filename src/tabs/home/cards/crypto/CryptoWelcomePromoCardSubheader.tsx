import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';

type SubheaderProps = { leftLabel: string; rightLabel: string };

export const CryptoWelcomePromoCardSubheader = ({ leftLabel, rightLabel }: SubheaderProps) => (
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
    <Text variant="title-xs-regular" color="contentSecondary" flex={1}>
      {leftLabel}
    </Text>
    <Text variant="title-xs-bold" color="productCryptoPrimary">
      {rightLabel}
    </Text>
  </Box>
);
