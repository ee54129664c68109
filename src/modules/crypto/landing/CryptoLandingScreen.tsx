import { useHeaderHeight } from '@react-navigation/elements';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { BigCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { CRYPTO_SYMBOLS } from '@/domain/crypto/cryptoConstants';
import { getCryptoSymbolIconName, getCurrencyName } from '@/domain/crypto/cryptoOrders';
import { useCryptoAssetDetails } from '../coin/useCryptoAssetDetails';
import type { CryptoNavigation } from '../routes';

/** The home of crypto: each coin leads to its page. */
export function CryptoLandingScreen({ navigation }: { navigation: CryptoNavigation }) {
  return (
    <ScrollLayout headerHeight={useHeaderHeight()} product="Crypto" testID="crypto-landing-screen">
      <Card>
        {CRYPTO_SYMBOLS.map((symbol, index) => (
          <CoinCell
            key={symbol}
            symbol={symbol}
            isLast={index === CRYPTO_SYMBOLS.length - 1}
            onPress={() => navigation.navigate('CryptoDetails', { symbol })}
          />
        ))}
      </Card>
    </ScrollLayout>
  );
}

type CoinCellProps = { symbol: string; isLast: boolean; onPress: () => void };

function CoinCell({ symbol, isLast, onPress }: CoinCellProps) {
  const { holdingAmount } = useCryptoAssetDetails(symbol);
  const icon = getCryptoSymbolIconName(symbol);
  return (
    <BigCell
      LeftmostColumn={icon && <VANTUIcon name={icon} size="xl" />}
      leftColumnPrimaryLabel={getCurrencyName(symbol)}
      leftColumnSecondaryLabel={symbol}
      rightColumnPrimaryLabel={safeToCurrencyFormat({ value: holdingAmount })}
      onPress={onPress}
      analytics={['CryptoLandingCoin', { symbol }]}
      borderBottom={!isLast}
      testID={`crypto-landing-${symbol}`}
    />
  );
}
