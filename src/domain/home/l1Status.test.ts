import { combineL1Queries } from './l1Status';

test('a refresh asks only for what was asked before', async () => {
  const query = (isUninitialized: boolean) => ({
    isError: false,
    isFetching: false,
    isLoading: false,
    isSuccess: !isUninitialized,
    isUninitialized,
    refetch: jest.fn(),
  });
  const [started, skipped] = [query(false), query(true)];
  const status = combineL1Queries([started, skipped]);
  expect(status).toMatchObject({ isSuccess: false, isUninitialized: true });
  await status.refetch();
  expect(started.refetch).toHaveBeenCalledTimes(1);
  expect(skipped.refetch).not.toHaveBeenCalled();
});
