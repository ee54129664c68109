/** What a page of papers needs of the query that lists them. */
export type DocumentsQuery<Document> = {
  data?: Document[];
  isFetching: boolean;
  isError: boolean;
  refetch: () => unknown;
};
