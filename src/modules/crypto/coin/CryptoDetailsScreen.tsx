import { useHeaderHeight } from '@react-navigation/elements';
import type { RouteProp } from '@react-navigation/native';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { FactCell } from '@/components/FactCell';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { getCurrencyName } from '@/domain/crypto/cryptoOrders';
import type { CryptoRoutes } from '../routes';
import { useCryptoAssetDetails } from './useCryptoAssetDetails';

/** The page of one coin. */
export function CryptoDetailsScreen({
  route,
}: {
  route: RouteProp<CryptoRoutes, 'CryptoDetails'>;
}) {
  const { symbol } = route.params;
  const { holdingAmount, isPortfolioLoading } = useCryptoAssetDetails(symbol);
  return (
    <ScrollLayout headerHeight={useHeaderHeight()} product="Crypto" testID="crypto-details-screen">
      <Card>
        <FactCell
          label={getCurrencyName(symbol)}
          value={safeToCurrencyFormat({ value: holdingAmount ?? 0 })}
          skeleton={isPortfolioLoading}
          isLast
        />
      </Card>
    </ScrollLayout>
  );
}
