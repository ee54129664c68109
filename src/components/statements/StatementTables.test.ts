import { buildStatementTables } from './StatementTables';

const statement = (date: string) => ({ date, statementId: date, url: '' });

test('years go by the UTC date; the latest year and statement come first', () => {
  const tables = buildStatementTables(
    ['2025-01-01', '2024-11-01', '2025-02-01', '2024-12-01'].map(statement),
  );
  const dates = tables.map(({ year, statements }) => [year, statements.map(({ date }) => date)]);
  expect(dates).toEqual([
    [2025, ['2025-02-01', '2025-01-01']],
    [2024, ['2024-12-01', '2024-11-01']],
  ]);
});
