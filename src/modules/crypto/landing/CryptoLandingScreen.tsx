import { useLayoutEffect } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCryptoPortfolioQuery } from '@/domain/crypto/cryptoApi';
import { useCryptoAccountId } from '@/domain/crypto/cryptoAvailability';
import { usePricePolling } from '@/domain/marketData/usePricePolling';
import { CryptoZeroHashDisclosure } from '../coin/CryptoZeroHashDisclosure';
import type { CryptoNavigation } from '../routes';
import { CryptoAutoBuySection } from './CryptoAutoBuySection';
import { CryptoPortfolioSnapshot } from './CryptoPortfolioSnapshot';
import { CryptoExploreSection, CryptoFTUXHeader, CryptoFTUXInfoCard } from './firstUse';
import { MyCryptoList } from './MyCryptoList';
import { hasCurrencyBeenPurchased } from './myCryptoSorting';
import './strings';

/** The home of crypto: each coin leads to its page. */
export function CryptoLandingScreen({ navigation }: { navigation: CryptoNavigation }) {
  const cryptoId = useCryptoAccountId();
  useSettingsButton(navigation, cryptoId !== undefined);
  const openCoin = (symbol: string) => navigation.navigate('CryptoDetails', { symbol });
  return (
    <ScrollLayout withoutGutter product="Crypto" testID="crypto-landing-screen">
      {cryptoId ? (
        <>
          <Portfolio cryptoId={cryptoId} openCoin={openCoin} />
          <CryptoAutoBuySection navigation={navigation} />
        </>
      ) : (
        <FirstUse openCoin={openCoin} />
      )}
      <CryptoZeroHashDisclosure />
    </ScrollLayout>
  );
}

function useSettingsButton(navigation: CryptoNavigation, isCustomer: boolean) {
  useLayoutEffect(() => {
    const settings = isCustomer && (
      <NavigationHeaderAction
        icon="GenericSettings"
        iconSize="l"
        accessibilityLabel={templateTs1('cryptoSettingsTitle')}
        onPress={() => navigation.navigate('CryptoSettings')}
        analytics={['CryptoSettings']}
        testID="crypto-settings-button"
      />
    );
    navigation.setOptions({ headerRight: () => settings });
  }, [navigation, isCustomer]);
}

type OpenCoin = { openCoin: (symbol: string) => void };

const FirstUse = ({ openCoin }: OpenCoin) => (
  <>
    <CryptoFTUXHeader
      headerTitle={templateTs1('cryptoFTUXTitle')}
      headerSubtitle={templateTs1('cryptoFTUXSubtitle')}
    />
    <CryptoExploreSection onPress={openCoin} />
    <CryptoFTUXInfoCard />
  </>
);

function Portfolio({ cryptoId, openCoin }: OpenCoin & { cryptoId: string }) {
  const { currentData, error } = useGetCryptoPortfolioQuery(
    { crypto_id: cryptoId },
    usePricePolling(),
  );
  const coins = currentData?.currency_data ?? [];
  if (currentData && !coins.some(hasCurrencyBeenPurchased)) return <FirstUse openCoin={openCoin} />;
  return (
    <Box marginHorizontal="gutter" marginTop="m">
      {currentData ? (
        <>
          <CryptoPortfolioSnapshot cryptoId={cryptoId} />
          <Box marginTop="l">
            <MyCryptoList coins={coins} onPressCoin={openCoin} />
          </Box>
        </>
      ) : null}
      {!currentData && error ? (
        <LoadFailedCard title={templateTs1('cryptoMyCryptoFailed')} testID="my-crypto-failed" />
      ) : null}
      {currentData || error ? null : <Skeleton height={360} borderRadius={16} marginBottom="l" />}
    </Box>
  );
}
