/*
 * Checks how two readings combine into one loading and failure state. One query is always fresh
 * and the other varies by row, so each expected result is brought about by the second.
 */
import { renderHook } from '@testing-library/react-native';
import { useFreshReading } from './useFreshReading';

/**
 * The two stamps lie far before and far after any real clock time, so the outcome doesn't depend
 * on when the test runs.
 */
const READ_BEFORE = 1;
const READ_SINCE = Number.MAX_SAFE_INTEGER;

const query = { isFetching: false, isError: false, isUninitialized: false, refetch: () => {} };
const fresh = { ...query, fulfilledTimeStamp: READ_SINCE };

// Each row overrides fields of a fresh query; an explicit undefined is needed to remove its time
// stamp.
test.each<[string, object, object]>([
  ['was read since', {}, { isLoading: false, hasFailed: false }],
  [
    'is only known from before',
    { fulfilledTimeStamp: READ_BEFORE },
    { isLoading: true, hasFailed: false },
  ],
  ['is read again', { isFetching: true }, { isLoading: false, hasFailed: false }],
  ['couldn’t be read again', { isError: true }, { isLoading: false, hasFailed: false }],
  [
    'couldn’t be read',
    { isError: true, fulfilledTimeStamp: undefined },
    { isLoading: false, hasFailed: true },
  ],
  [
    'is tried once more',
    { isFetching: true, fulfilledTimeStamp: undefined },
    { isLoading: true, hasFailed: false },
  ],
])('what is owed %s', async (_, differences, expected) => {
  const { result } = await renderHook(() => useFreshReading([fresh, { ...fresh, ...differences }]));
  expect(result.current).toMatchObject(expected);
});
