import type { TaxDocument } from '@/domain/documents/endpoints';

export type TaxYearItem =
  /** The year's documents aren't issued yet; `date` says when they will be. */
  | { type: 'UPCOMING'; id: string; date: string }
  | { type: 'EMPTY'; id: string }
  | { type: 'DOCS'; id: string; docs: TaxDocument[] };

export type TaxYearSection = { title: string; data: [TaxYearItem] };

type ItemOf<Type extends TaxYearItem['type']> = Extract<TaxYearItem, { type: Type }>;

export const isUpcomingItem = (item: TaxYearItem): item is ItemOf<'UPCOMING'> =>
  item.type === 'UPCOMING';
export const isEmptyItem = (item: TaxYearItem): item is ItemOf<'EMPTY'> => item.type === 'EMPTY';
export const isDocumentsItem = (item: TaxYearItem): item is ItemOf<'DOCS'> => item.type === 'DOCS';
