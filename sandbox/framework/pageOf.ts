export type Paging = {
  /** Number of the page that follows; absent on the last one. */
  next?: number;
  page: number;
  limit: number;
  total_count: number;
};

/** One page of a list, by the `page` (from 1) and `limit` of the query. */
export function pageOf<Item>(
  list: Item[],
  query: { page?: string; limit?: string },
  defaultLimit = 25,
): { items: Item[]; paging: Paging } {
  const page = wholeNumber(query.page) ?? 1;
  const limit = wholeNumber(query.limit) ?? defaultLimit;
  const end = page * limit;
  return {
    items: list.slice(end - limit, end),
    paging: {
      next: end < list.length ? page + 1 : undefined,
      page,
      limit,
      total_count: list.length,
    },
  };
}

function wholeNumber(text: string | undefined): number | undefined {
  const value = Math.trunc(Number(text));
  return value >= 1 ? value : undefined;
}
