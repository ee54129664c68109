import { DEFAULT_L1_CACHE_DURATION } from '@/core/api/constants/generalConstants';
import { selectQueryStatus } from '@/core/api/selectFromResult';

type L1Flags = {
  isError: boolean;
  isFetching: boolean;
  /** Nothing to show yet. */
  isLoading: boolean;
  isSuccess: boolean;
  isUninitialized: boolean;
};

/**
 * How far the data has loaded that a product shows at first sight: on its card on the home screen and
 * at the head of its own page. That is what L1, the first level, stands for.
 */
export type L1Status = L1Flags & {
  /** Screens guard it with `useRefetchOrDelay`, once for all that a pull refreshes. */
  refetch: () => Promise<unknown>;
};

export type L1Options = { skip?: boolean };

/** Home renders when the status of a query changes, not with each new balance. */
export const L1_QUERY = {
  refetchOnMountOrArgChange: DEFAULT_L1_CACHE_DURATION,
  selectFromResult: selectL1Flags,
};

function selectL1Flags(result: Parameters<typeof selectQueryStatus>[0]): L1Flags {
  const { isError, isFetching, isLoadingThisArg, isSuccess, isUninitialized } =
    selectQueryStatus(result);
  return { isError, isFetching, isLoading: isLoadingThisArg, isSuccess, isUninitialized };
}

const combineFlags = (members: L1Flags[]): L1Flags => ({
  isError: members.some(({ isError }) => isError),
  isFetching: members.some(({ isFetching }) => isFetching),
  isLoading: members.some(({ isLoading }) => isLoading),
  isSuccess: members.every(({ isSuccess }) => isSuccess),
  isUninitialized: members.some(({ isUninitialized }) => isUninitialized),
});

type L1Query = L1Flags & { refetch: () => unknown };

/** The status of one product. */
export const combineL1Queries = (queries: L1Query[]): L1Status => ({
  ...combineFlags(queries),
  refetch: () =>
    Promise.all(
      queries.filter(({ isUninitialized }) => !isUninitialized).map(({ refetch }) => refetch()),
    ),
});

/** The status of a screen with several products. */
export const combineL1Statuses = (statuses: L1Status[]): L1Status => ({
  ...combineFlags(statuses),
  refetch: () => Promise.all(statuses.map(({ refetch }) => refetch())),
});
