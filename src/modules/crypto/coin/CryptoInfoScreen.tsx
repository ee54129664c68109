import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Text } from 'vantu-ui/atoms/Text';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/components/marketData/strings';
import './strings';

/** In the order in which a coin's page shows them. */
const FIGURES = [
  'cryptoKeyInfoSymbol',
  'cryptoKeyInfoPrice',
  'cryptoKeyMarketCap',
  'cryptoKeyMarketTodaysVolume',
  'cryptoKey52WeekHigh',
  'cryptoKey52WeekLow',
] as const;

/** Explains the figures of a coin. */
export const CryptoInfoScreen = () => (
  <ScrollLayout testID="crypto-info-screen">
    <Box role="list" paddingTop="l" paddingBottom="xxl">
      {FIGURES.map((figure, index) => (
        <Box key={figure} role="listitem">
          <Text variant="title-s-bold" color="contentPrimary" marginBottom="xs">
            {templateTs1(`${figure}Title`)}
          </Text>
          <Text variant="title-xs-regular" color="contentSecondary">
            {templateTs1(`${figure}Body`)}
          </Text>
          {index < FIGURES.length - 1 ? <Divider marginVertical="m" /> : null}
        </Box>
      ))}
    </Box>
  </ScrollLayout>
);
