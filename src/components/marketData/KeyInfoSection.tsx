import { formatAbbreviatedValue, toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { MarketDataPrice, MarketType } from '@/domain/marketData/endpoints';
import { useGetMarketDataAllPricesQuery } from '@/domain/marketData/marketDataApi';
import { InfoSection } from './InfoSection';
import './strings';

interface KeyInfoSectionProps {
  symbol: string;
  type: MarketType;
  /** Explains the figures. */
  infoPressHandler?: () => void;
}

/** What a coin or a share is, and the figures it is judged by. */
export function KeyInfoSection({ symbol, type, infoPressHandler }: KeyInfoSectionProps) {
  const { currentData, isLoading } = useGetMarketDataAllPricesQuery(
    { type, symbol },
    { skip: !symbol },
  );
  const [price] = currentData?.prices ?? [];
  return (
    <InfoSection
      descriptionText={price?.fundamentals?.about ?? ''}
      keyList={keyFiguresOf(symbol, price)}
      infoPressHandler={infoPressHandler}
      isLoading={isLoading}
    />
  );
}

/** Those that the service doesn't know are left out. */
export function keyFiguresOf(symbol: string, price?: MarketDataPrice) {
  const { market_cap, high_52_weeks, low_52_weeks } = price?.fundamentals ?? {};
  const dollars = (value?: number) => (value ? toCurrencyFormat(value) : '');
  const volume = price?.volume;
  return [
    { name: templateTs1('cryptoKeyInfoSymbolTitle'), value: symbol.toUpperCase() },
    { name: templateTs1('cryptoKeyInfoPriceTitle'), value: dollars(price?.last) },
    { name: templateTs1('cryptoKeyMarketCapTitle'), value: market_cap ?? '' },
    {
      name: templateTs1('cryptoKeyMarketTodaysVolumeTitle'),
      value: volume ? formatAbbreviatedValue({ val: volume, isCurrency: true }) : '',
    },
    { name: templateTs1('cryptoKey52WeekHighTitle'), value: dollars(high_52_weeks) },
    { name: templateTs1('cryptoKey52WeekLowTitle'), value: dollars(low_52_weeks) },
  ].filter(({ value }) => value !== '');
}
