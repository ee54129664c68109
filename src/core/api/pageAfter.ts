/**
 * For `getNextPageParam`. A list has ended where its last page leads to no other: some services leave the next page out
 * there, others name the last one again.
 */
export const pageAfter =
  <Page, Param>(readNext: (page: Page) => Param | null | undefined) =>
  (page: Page, _pages: Page[], asked: Param | undefined): Param | undefined => {
    const next = readNext(page);
    return next && next !== asked ? next : undefined;
  };
