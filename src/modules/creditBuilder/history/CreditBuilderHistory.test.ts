import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import { toHistoryRow } from './CreditBuilderHistory';

const pocketOf = (
  loan_status: 'ACTIVE' | 'CANCELED' | 'COMPLETED',
  accepted_date?: string,
  as_of_date?: string,
) =>
  ({
    pocket_id: 'p',
    credit_builder_loan_terms: { loan_status, accepted_date, customer_facing_loan_id: 'CB-1' },
    credit_builder_payment_summary_snapshot: { as_of_date },
  }) as CreditBuilderPocket;

test.each([
  [pocketOf('ACTIVE', '2024-03-01', '2025-06-30'), 'Mar 2024-Jun 2025', 'Mar 2024-Jun 2025'],
  [
    pocketOf('COMPLETED', '2022-03-01', '2023-01-31'),
    'Mar 2022-Jan 2023',
    'Mar 2022-Jan 2023 (closed)',
  ],
  [pocketOf('ACTIVE', '2024-03-01T00:00:00.000Z'), 'Mar 2024', 'Mar 2024'],
  [pocketOf('CANCELED'), 'Credit Builder', 'Credit Builder (closed)'],
])('%#: %s', (pocket, period, label) => {
  expect(toHistoryRow(pocket)).toMatchObject({ period, label });
});
