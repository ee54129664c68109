import {
  INSTRUMENT_PATHS,
  type InstrumentPage,
  type InstrumentSearchMetadata,
  type InvestInstrument,
  type MarketMover,
  type TopMovers,
} from '../../../src/domain/invest/endpoints.ts';
import { notFound } from '../../framework/ApiError.ts';
import { percentChange } from '../../framework/money.ts';
import { get } from '../../framework/route.ts';
import { type Asset, assets } from '../marketData/assets.ts';
import { logoOf } from '../points/logoOf.ts';

const equities = assets.filter(({ type }) => type === 'equities');

const toInstrument = ({ symbol, name, category }: Asset): InvestInstrument => ({
  instrument_id: `instrument-${symbol}`,
  symbol,
  name,
  logo_url: logoOf(name),
  invest_category: category,
});

const dayChange = ({ yesterday, now }: Asset) => percentChange(yesterday, now);

const toMover = (asset: Asset): MarketMover => ({
  name: asset.name,
  symbol: asset.symbol,
  percentage_change: dayChange(asset),
  logo: { composite: logoOf(asset.name) },
});

const SHOWN = 8;
const ORDERS = {
  /** The dearest are traded for the most money. */
  volume: (one: Asset, other: Asset) => other.now - one.now,
  name: (one: Asset, other: Asset) => one.name.localeCompare(other.name),
  moves: (one: Asset, other: Asset) => Math.abs(dayChange(other)) - Math.abs(dayChange(one)),
};
const top = (order: keyof typeof ORDERS, from = equities) =>
  from.toSorted(ORDERS[order]).slice(0, SHOWN).map(toMover);

const categories = [...new Set(equities.map(({ category = '' }) => category))].map(
  (name, index) => ({
    id: index + 1,
    name,
    subcategories: [
      ...new Set(
        equities
          .filter(({ category }) => category === name)
          .map(({ subcategory = '' }) => subcategory),
      ),
    ],
  }),
);

export const instrumentRoutes = [
  get<InstrumentSearchMetadata>(INSTRUMENT_PATHS.METADATA, () => ({ categories })),

  get<TopMovers>(INSTRUMENT_PATHS.TOP_MOVERS, () => ({
    top_movers: top('moves'),
    most_traded_stocks: top(
      'volume',
      equities.filter(({ isFund }) => !isFund),
    ),
    most_traded_etfs: top(
      'volume',
      equities.filter(({ isFund }) => isFund),
    ),
  })),

  get<InvestInstrument>(INSTRUMENT_PATHS.INSTRUMENT, ({ params }) => {
    const found = equities.find(({ symbol }) => symbol === params.symbol);
    if (!found) throw notFound('INSTRUMENT_NOT_FOUND');
    return toInstrument(found);
  }),

  get<InstrumentPage>(INSTRUMENT_PATHS.SEARCH, ({ query }) => {
    const term = query.search_term?.trim().toLowerCase() ?? '';
    const offset = Number(query.offset ?? 0);
    const found = equities
      .filter(({ name, symbol }) => `${symbol} ${name}`.toLowerCase().includes(term))
      .filter(({ category }) => !query.invest_category || category === query.invest_category)
      .filter(
        ({ subcategory }) =>
          !query.invest_sub_category || subcategory === query.invest_sub_category,
      )
      .toSorted(ORDERS[query.sort_by === 'name' ? 'name' : 'volume']);
    return {
      instruments: found.slice(offset, offset + Number(query.limit ?? 20)).map(toInstrument),
      total_results: found.length,
    };
  }),
];
