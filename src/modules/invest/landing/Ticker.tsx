/*
 * Shows a row of pills, one per fund, that scrolls sideways; a tap hands the fund's symbol to the
 * caller, which decides where it leads.
 */
import { ScrollView } from 'react-native';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { PerformanceLabel } from '@/components/PerformanceLabel';
import { useGetTopMoversQuery } from '@/domain/invest/investApi';

/** How the market does today, told by the funds that are traded the most. */
export function Ticker({ onPressAsset }: { onPressAsset: (symbol: string) => void }) {
  // The spacing comes from the theme by hand, because React Native's own scroll view takes plain
  // styles and not the design system's props.
  const { spacing } = useDesignTheme();
  const { data } = useGetTopMoversQuery();
  // Covers a reply that is missing as well as an empty list, so no blank strip with a margin is
  // left on the page.
  if (!data?.most_traded_etfs.length) return null;
  // A React Native scroll view grows by default; a flexGrow of 0 holds the row to the height of
  // its pills.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0, marginBottom: spacing.l }}
      contentContainerStyle={{ paddingHorizontal: spacing.m, gap: spacing.xs }}
    >
      {data.most_traded_etfs.map(({ symbol, name, percentage_change }) => (
        <PressableContainer
          key={symbol}
          flexDirection="row"
          alignItems="center"
          gap="xs"
          paddingHorizontal="s"
          paddingVertical="xs"
          borderRadius={16}
          borderWidth={2}
          borderColor="borderQuaternary"
          onPress={() => onPressAsset(symbol)}
          analytics={['InvestTickerPill', { symbol }]}
          testID={`ticker-pill-${name}`}
        >
          <Text variant="title-xs-medium" color="contentSecondary">
            {name}
          </Text>
          <PerformanceLabel performance={percentage_change} marginTop="none" />
        </PressableContainer>
      ))}
    </ScrollView>
  );
}
