type QueryResult<Data> = {
  currentData?: Data;
  isError: boolean;
  isFetching: boolean;
  isLoading: boolean;
  isSuccess: boolean;
  isUninitialized: boolean;
};

/** For `selectFromResult`: a screen that needs no more than this renders only when it changes. */
export const selectQueryStatus = <Data>({
  currentData,
  isError,
  isFetching,
  isLoading,
  isSuccess,
  isUninitialized,
}: QueryResult<Data>) => ({
  currentData,
  isError,
  isFetching,
  isLoading,
  isLoadingThisArg: isLoading || (isFetching && currentData === undefined),
  isSuccess,
  isUninitialized,
});

const NOTHING = {};

/** For `selectFromResult` of a query that only fetches ahead: its answers render nothing again. */
export const selectNothingOnlyPrefetch = () => NOTHING;
