import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import { BUTTON_MIN_WIDTH } from 'vantu-ui/theme/buttons/buttonSizes';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface AssetCTAProps {
  /** Whoever has none can't sell any. */
  mode: 'BUY' | 'BUY-SELL';
  color: ButtonColor;
  onBuyPress: () => void;
  onSellPress?: () => void;
  disabled?: boolean;
  isBuyDisabled?: boolean;
  isSellDisabled?: boolean;
  symbol: string;
}

/** The ways to an order, on the page of a coin or a share. */
export function AssetCTA(props: AssetCTAProps) {
  const {
    mode,
    color,
    disabled = false,
    symbol,
    isBuyDisabled,
    onBuyPress,
    onSellPress,
    isSellDisabled,
  } = props;
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="s">
      <Box flex={1} minWidth={BUTTON_MIN_WIDTH}>
        <Button
          color={color}
          disabled={disabled || isBuyDisabled}
          onPress={onBuyPress}
          analytics={['AssetBuyCTA', { symbol }]}
          testID="asset-buy-button"
        >
          {templateTs1(mode === 'BUY' ? 'buy' : 'buyMore')}
        </Button>
      </Box>
      {mode === 'BUY-SELL' && onSellPress ? (
        <Box flex={1} minWidth={BUTTON_MIN_WIDTH}>
          <Button
            variant="secondary"
            color={color}
            disabled={disabled || isSellDisabled}
            onPress={onSellPress}
            analytics={['AssetSellCTA', { symbol }]}
            testID="asset-sell-button"
          >
            {templateTs1('sell')}
          </Button>
        </Box>
      ) : null}
    </Box>
  );
}
