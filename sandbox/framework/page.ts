export type Page<Item> = { items: Item[]; page: number; limit: number; totalCount: number };

/** One page of a list, by the `page` (from 1) and `limit` of the query. */
export function pageOf<Item>(
  list: Item[],
  query: { page?: string; limit?: string },
  defaultLimit = 25,
): Page<Item> {
  const page = Math.max(1, Math.trunc(Number(query.page)) || 1);
  const limit = Math.max(1, Math.trunc(Number(query.limit)) || defaultLimit);
  return {
    items: list.slice((page - 1) * limit, page * limit),
    page,
    limit,
    totalCount: list.length,
  };
}
