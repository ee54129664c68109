import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { CellChevron } from 'vantu-ui/atoms/CellChevron';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { BigCell } from 'vantu-ui/molecules/cells/baseCells';
import { CoinIcon } from '@/components/marketData/CoinIcon';
import { SortableTitle } from '@/components/marketData/SortableTitle';
import { PerformanceLabel } from '@/components/PerformanceLabel';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CRYPTO_SYMBOLS } from '@/domain/crypto/cryptoConstants';
import { getCurrencyName } from '@/domain/crypto/cryptoOrders';
import type { CryptoPortfolioCurrency } from '@/domain/crypto/endpoints';
import { useCryptoActiveRecurringBuys } from '../recurring/useCryptoActiveRecurringBuys';
import {
  type DisplayValues,
  displaySortOptionValues,
  hasCurrencyBeenPurchased,
  SORT_OPTIONS_MY_CRYPTO,
  sortCurrencyData,
} from './myCryptoSorting';
import '@/components/autopay/strings';
import './strings';

interface MyCryptoListProps {
  coins: CryptoPortfolioCurrency[];
  onPressCoin: (symbol: string) => void;
}

/** The customer's coins as they want them sorted, and below them those they don't have. */
export function MyCryptoList({ coins, onPressCoin }: MyCryptoListProps) {
  const [sortKey, setSortKey] = useState('today_chg_pct');
  const { currentData: recurringBuys = [], isLoading } = useCryptoActiveRecurringBuys();
  const owned = sortCurrencyData(coins.filter(hasCurrencyBeenPurchased), sortKey);
  const ownedSymbols = owned.map(({ cryptocurrency_type }) => cryptocurrency_type);
  const others = CRYPTO_SYMBOLS.filter((symbol) => !ownedSymbols.includes(symbol));
  const symbols = [...ownedSymbols, ...others];
  return (
    <Box>
      <SortableTitle
        title={templateTs1('cryptoMyCryptoListTitle')}
        link={SORT_OPTIONS_MY_CRYPTO.find(({ key }) => key === sortKey)?.name}
        analytics={['MyCryptoListSort']}
        options={SORT_OPTIONS_MY_CRYPTO}
        selectedOption={sortKey}
        onSelectOption={setSortKey}
        sheet={{
          title: templateTs1('cryptoMyCryptoListSort'),
          analytics: ['MyCryptoSortOptions'],
          testID: 'my-crypto-sort-sheet',
        }}
        product="Crypto"
        testID="my-crypto-list"
      />
      <Card testID="my-crypto-list-card">
        {symbols.map((symbol, index) => {
          const coin = owned.find(({ cryptocurrency_type }) => cryptocurrency_type === symbol);
          return (
            <CryptoCell
              key={symbol}
              symbol={symbol}
              displayValues={coin && displaySortOptionValues(coin, sortKey)}
              isLoadingRecurringBuys={isLoading}
              isRecurringBuyOn={recurringBuys.some(
                ({ target_currency }) => target_currency === symbol,
              )}
              borderBottom={index < symbols.length - 1}
              onPress={() => onPressCoin(symbol)}
            />
          );
        })}
      </Card>
    </Box>
  );
}

interface CryptoCellProps {
  symbol: string;
  /** Nothing for a coin that the customer doesn't have. */
  displayValues?: DisplayValues;
  isLoadingRecurringBuys: boolean;
  isRecurringBuyOn: boolean;
  borderBottom: boolean;
  onPress: () => void;
}

/** One coin, which leads to its page. */
function CryptoCell(props: CryptoCellProps) {
  const { symbol, displayValues, isLoadingRecurringBuys, isRecurringBuyOn, borderBottom, onPress } =
    props;
  const invitation = displayValues ? undefined : templateTs1('cryptoAddToYourPortfolio');
  return (
    <BigCell
      allowAlignItems
      alignItems="center"
      LeftmostColumn={<CoinIcon symbol={symbol} />}
      leftColumnPrimaryLabel={getCurrencyName(symbol)}
      leftColumnSecondaryLabel={invitation}
      {...(isLoadingRecurringBuys && {
        LeftColumnSecondary: (
          <Text variant="title-xs-regular" skeleton skeletonOptions={{ width: 110 }} />
        ),
      })}
      {...(isRecurringBuyOn && { LeftColumnSecondary: <TextOnLabel /> })}
      RightmostColumn={
        <Box flexDirection="row" alignItems="center" gap="s">
          {displayValues?.value === undefined ? null : <Figure {...displayValues} />}
          <CellChevron testID="crypto-cell" />
        </Box>
      }
      chevron={false}
      borderBottom={borderBottom}
      onPress={onPress}
      analytics={['MyCryptoListItem', { symbol }]}
      testID="my-crypto-list-item"
    />
  );
}

const Figure = ({ value, isPercentage, shouldDisplayState }: DisplayValues) => (
  <PerformanceLabel
    {...(isPercentage ? { performance: value } : { value })}
    primaryTextVariant="title-s-bold"
    primaryColorPositive="contentPrimary"
    primaryColorNegative="contentPrimary"
    hideIcon={!shouldDisplayState}
    marginTop="none"
  />
);

/** Says that a coin is bought regularly. */
const TextOnLabel = () => (
  <Text variant="title-xs-regular" color="contentSecondary">
    {templateTs1('cryptoAutoBuyRecurringBuysLabel')}
    {templateTs1('space')}
    <Text variant="title-xs-regular" color="productCryptoPrimary">
      {templateTs1('on')}
    </Text>
  </Text>
);
