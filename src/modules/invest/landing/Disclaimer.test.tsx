/*
 * Checks that the small print follows the time of the last price reading rather than the time of
 * mounting.
 */
import { act, screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { Disclaimer } from './Disclaimer';

/**
 * The name needs its mock prefix: Jest hoists the factory below and rejects other outer variables
 * in it.
 */
let mockRead: (readAt: number) => void;
jest.mock('./FTUXHero', () => {
  const { useState } = jest.requireActual<typeof import('react')>('react');
  return {
    useShownEquities() {
      const [fulfilledTimeStamp, setReadAt] = useState(Date.now);
      mockRead = setReadAt;
      return { fulfilledTimeStamp };
    },
  };
});

test('the prices’ time is that of their last reading, also on a page that stays open', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-07-01T14:00:00Z'));
  await renderInKit(<Disclaimer isInvestUser={false} />);
  expect(screen.getByText(/Today at 10:00 AM/)).toBeTruthy();

  clock.mockReturnValue(Date.parse('2026-07-01T14:20:00Z'));
  // Twenty minutes pass without a remount; act flushes the state change before the text is read.
  await act(() => mockRead(Date.now()));
  expect(screen.getByText(/Today at 10:20 AM/)).toBeTruthy();
});
