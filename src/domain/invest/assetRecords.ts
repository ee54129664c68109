import type { IconName } from 'vantu-ui/icons/icons';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { Instrument, InstrumentCategory, MarketMover } from './endpoints';

/** A category as lists show it. Its name is its identity. */
export type AssetCategoryData = {
  name: string;
  id: string;
  icon: IconName;
  iconColor: ColorKey;
  subcategories: string[];
};

/** A share or fund as lists show it. */
export type AssetCellData = {
  name: string;
  symbol: string;
  instrument_id: string;
  imageUrl?: string;
  /** Percent, with its sign. */
  performance?: number;
  /** Dollars. */
  value?: number;
};

export type PopularAssetData = {
  name: string;
  symbol: string;
  performance: number;
  imageUrl?: string;
};

const ICONS = new Map<string, IconName>([
  ['Technology', 'GenericComputer'],
  ['Entertainment', 'TransactionEntertainment'],
  ['Energy', 'BillsElectric'],
  ['Shopping', 'TransactionShopping'],
  ['Building & Manufacturing', 'GenericBuildingAndManufacturing'],
  ['Healthcare', 'TransactionHealth'],
  ['Real Estate', 'GoalsHome'],
  ['Consumer goods & services', 'TransactionAutoTransport'],
  ['Retail', 'TransactionShopping'],
  ['Finance', 'MoneyMovementBank'],
  ['Food & Drink', 'TransactionFood'],
  ['Utilities', 'BillsWater'],
  ['ETFs', 'GenericEtf'],
  ['Media & Telecom', 'TransactionEntertainment'],
]);

export const instrumentCategoryToAssetCategory = (
  category: InstrumentCategory,
): AssetCategoryData => ({
  name: category.name,
  id: String(category.id),
  icon: ICONS.get(category.name) ?? 'GenericCrewline',
  iconColor: 'productInvestPrimary',
  subcategories: category.subcategories,
});

export const instrumentStockToAssetCellData = (instrument: Instrument): AssetCellData => ({
  name: instrument.name,
  symbol: instrument.symbol,
  instrument_id: instrument.instrument_id,
  imageUrl: instrument.logo_url,
});

export const marketMoverToPopularAssetData = (mover: MarketMover): PopularAssetData => ({
  name: mover.name,
  symbol: mover.symbol,
  performance: mover.percentage_change,
  imageUrl: mover.logo?.composite,
});
