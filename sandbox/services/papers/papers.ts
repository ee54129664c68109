import { addMonths, format, formatISO, startOfMonth } from 'date-fns';
import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import type { Statement, TaxDocument } from '@/domain/documents/endpoints';
import { practicePage } from '../../framework/practicePage.ts';
import { type CustomerCall, openGet } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

const AT = '/papers';
const STATEMENTS_KEPT = 18;

/** At the address the app came by, for anyone who has the link. */
export const paperOf = ({ headers }: CustomerCall, title: string) =>
  `http://${headers.get('host')}${AT}/${encodeURIComponent(title)}`;

/** One for each month that has ended while the account was open, the latest first. */
export function statementsOf(call: CustomerCall, product: EnrollmentKey): Statement[] {
  const { clock, enrollments, openedOn, closedOn, firstEnrollmentDate = '' } = call.customer;
  if (!(product in enrollments.peek())) return [];
  const firstMonth = (openedOn[product] ?? firstEnrollmentDate).slice(0, 7);
  const lastMonth = closedOn[product]?.slice(0, 7);
  const thisMonth = startOfMonth(clock.now());
  return Array.from({ length: STATEMENTS_KEPT }, (_, index) => addMonths(thisMonth, -index - 1))
    .map((month) => ({ month, start: formatISO(month, { representation: 'date' }) }))
    .filter(({ start }) => start.slice(0, 7) >= firstMonth)
    .filter(({ start }) => !lastMonth || start.slice(0, 7) <= lastMonth)
    .map(({ month, start }) => ({
      statement_id: `statement-${start}`,
      period_start_date: start,
      url: paperOf(call, `Statement ${format(month, 'MMMM yyyy')}`),
    }));
}

/** None for the year before last, as for someone who earned no interest. */
export function taxDocumentsOf(call: CustomerCall, product: EnrollmentKey): TaxDocument[] {
  const { clock, enrollments, openedOn, firstEnrollmentDate = '' } = call.customer;
  if (!(product in enrollments.peek())) return [];
  const firstYear = Number((openedOn[product] ?? firstEnrollmentDate).slice(0, 4));
  const year = new Date(clock.now()).getFullYear();
  return [
    { document_type: '1099-INT', tax_year: year - 1 },
    { document_type: '1099-MISC', tax_year: year - 1 },
    { document_type: '1099-INT', tax_year: year - 3 },
  ]
    .filter(({ tax_year }) => tax_year >= firstYear)
    .map((document) => {
      const name = `${document.document_type} ${document.tax_year}`;
      return { ...document, document_id: name.replace(' ', '-'), url: paperOf(call, name) };
    });
}

const plain = (text: string) => text.replace(/[^\w -]/g, '');

/** What the links to statements and tax documents open. */
export const papers: Service = {
  at: AT,
  routes: [
    openGet('/:title', ({ params }) => {
      const title = plain(params.title ?? '');
      const body = `<main><h1>${title}</h1><p>This is where the customer would read the document.</p></main>`;
      return practicePage({ title, body, script: '' })();
    }),
  ],
};
