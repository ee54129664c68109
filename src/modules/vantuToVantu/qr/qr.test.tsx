/*
 * Checks when a scanned code opens its link, on fake timers, and that ViewPager refuses children
 * that don't fit its options. Link opening and navigation are mocked, while the hook's judging and
 * timing are the real ones.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { toSendLink } from '../links/personLinks';
import { useScannedCode } from './useScannedCode';
import { ViewPager, ViewPagerItem } from './ViewPager';

const mockOpenLink = jest.fn();
// Gives back the same function each time, since a new one on every render would restart the hook's
// timer.
jest.mock('@/core/links/useOpenLink', () => ({ useOpenLink: () => mockOpenLink }));
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}) }));

describe('scanning', () => {
  beforeEach(() => {
    jest.useFakeTimers();
    mockOpenLink.mockClear();
  });
  afterEach(() => jest.useRealTimers());

  test('the first good code opens once, however many are read', async () => {
    const { result } = await renderHook(() => useScannedCode('ann'));
    // ann is the customer's own code and is passed over; joanna contains ann, so matching a mere
    // part of the name would fail here. The first joanna is kept, and bob comes too late.
    for (const username of ['ann', 'joanna', 'joanna', 'bob', 'ann', 'joanna']) {
      await act(() => result.current.onScan(toSendLink(username)));
      await act(() => jest.advanceTimersByTime(200));
    }
    expect(mockOpenLink.mock.calls).toEqual([[toSendLink('joanna')]]);
  });

  test('nothing opens for one who has left meanwhile', async () => {
    const { result, unmount } = await renderHook(() => useScannedCode('ann'));
    await act(() => result.current.onScan(toSendLink('joanna')));
    await unmount();
    // Would fire a timer that unmounting had left behind.
    jest.runAllTimers();
    expect(mockOpenLink).not.toHaveBeenCalled();
  });
});

// The first row is an element of the wrong type; in the second, false is dropped, which leaves 1
// page for 2 options.
test.each([
  [<Text key="bare">Bare</Text>, 'All children must be wrapped in a ViewPagerItem'],
  [false, 'The number of children (1) must match the number of options (2)'],
])('tabs without their pages are refused: %#', async (second, message) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await expect(
    renderInKit(
      <ViewPager options={['One', 'Two']}>
        <ViewPagerItem />
        {second}
      </ViewPager>,
    ),
  ).rejects.toThrow(message);
});
