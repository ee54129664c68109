import { readAnewQuietly } from '@/core/store/readAnew';
import { keepingLists, readChanged } from './readChanged';

test('a command that never ends doesn’t keep lists from being read again for good', async () => {
  jest.useFakeTimers();
  void keepingLists(() => new Promise(() => {}));
  const dispatch = jest.fn();
  void readChanged(dispatch, ['BankingCards'], { isShown: true });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(dispatch).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(120_000);
  expect(dispatch).toHaveBeenCalledWith(readAnewQuietly(['BankingCards']));
});
