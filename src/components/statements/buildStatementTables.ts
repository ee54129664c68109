export type StatementItem = {
  /** ISO date; the list goes by its UTC calendar. */
  date: string;
  statementId: string;
  /** Empty for statements whose document has to be fetched. */
  url: string;
  /** While the document is being fetched. */
  actionLoading?: boolean;
};

export type StatementTable = { year: number; statements: StatementItem[] };

const timeOf = ({ date }: StatementItem) => new Date(date).getTime();

/** A table for each year, the latest first, as are the statements in it. */
export function buildStatementTables(items: StatementItem[]): StatementTable[] {
  const years = new Map<number, StatementItem[]>();
  for (const item of items) {
    const year = new Date(item.date).getUTCFullYear();
    years.set(year, [...(years.get(year) ?? []), item]);
  }
  return Array.from(years, ([year, statements]) => ({
    year,
    statements: statements.sort((one, other) => timeOf(other) - timeOf(one)),
  })).sort((one, other) => other.year - one.year);
}
