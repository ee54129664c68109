import { currentDate } from '@/core/dates/dateArithmetic';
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

const FIRST_TAX_YEAR = 2023;
const MOST_PAST_YEARS = 7;
const SEPTEMBER = 8;

/** The past tax years, the latest first; from autumn on, the current one is announced before them. */
export function convertTaxDocumentsToYearSections(documents: TaxDocument[]): TaxYearSection[] {
  const now = currentDate();
  const thisYear = now.getFullYear();
  const sections: TaxYearSection[] = [];
  if (now > new Date(thisYear, SEPTEMBER, 30)) {
    const date = `January 31st, ${thisYear + 1}`;
    sections.push({
      title: String(thisYear),
      data: [{ type: 'UPCOMING', id: `${thisYear}_UPCOMING`, date }],
    });
  }
  const earliest = Math.max(thisYear - MOST_PAST_YEARS, FIRST_TAX_YEAR);
  for (let year = thisYear - 1; year >= earliest; year -= 1) {
    const docs = documents.filter(({ tax_year }) => tax_year === year);
    sections.push({
      title: String(year),
      data: [
        docs.length > 0
          ? { type: 'DOCS', id: `${year}_DOCS`, docs }
          : { type: 'EMPTY', id: `${year}_EMPTY` },
      ],
    });
  }
  return sections;
}
