import { addMonths, formatISO, startOfMonth } from 'date-fns';
import type { BankingStatement, TaxDocument } from '@/modules/profile/documents/endpoints';
import {
  STATEMENTS_PATH,
  TAX_DOCUMENTS_PATH,
} from '../../../../src/modules/profile/documents/endpoints.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { get, type Route } from '../../../framework/route.ts';

const STATEMENTS_KEPT = 18;

const pageOf = (name: string) => `https://documents.vantu.example/${name}.pdf`;

/** One for each whole month since the account was opened, the latest first. */
function statementsOf({ clock, firstEnrollmentDate = '' }: Customer): BankingStatement[] {
  const thisMonth = startOfMonth(clock.now());
  return Array.from({ length: STATEMENTS_KEPT }, (_, index) => addMonths(thisMonth, -index - 1))
    .map((month) => formatISO(month, { representation: 'date' }))
    .filter((start) => start >= firstEnrollmentDate)
    .map((start) => ({
      statement_id: `statement-${start}`,
      period_start_date: start,
      url: pageOf(`statement-${start}`),
    }));
}

/** None for the year before last, as for someone who earned no interest. */
function taxDocumentsOf({ clock }: Customer): TaxDocument[] {
  const year = new Date(clock.now()).getFullYear();
  return [
    { document_type: '1099-INT', tax_year: year - 1 },
    { document_type: '1099-MISC', tax_year: year - 1 },
    { document_type: '1099-INT', tax_year: year - 3 },
  ].map((document) => {
    const name = `${document.document_type}-${document.tax_year}`.toLowerCase();
    return { ...document, document_id: name, url: pageOf(name) };
  });
}

export const documentRoutes: Route[] = [
  get<BankingStatement[]>(STATEMENTS_PATH, ({ customer }) => statementsOf(customer)),
  get<TaxDocument[]>(TAX_DOCUMENTS_PATH, ({ customer }) => taxDocumentsOf(customer)),
];
