import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AnnouncementContext, useAccessibilityAnnouncement } from './AnnouncementContext';

const announce = jest.fn();
const announcer = { announce };
const wrapper = ({ children }: { children: ReactNode }) => (
  <AnnouncementContext value={announcer}>{children}</AnnouncementContext>
);

beforeEach(() => {
  jest.useFakeTimers();
  announce.mockClear();
});
afterEach(() => jest.useRealTimers());

test('a text that no longer holds is replaced by a blank', async () => {
  const { rerender } = await renderHook(useAccessibilityAnnouncement, {
    wrapper,
    initialProps: { stringToAnnounce: 'Too short', shouldAnnounce: true },
  });
  await rerender({ stringToAnnounce: 'Too short', shouldAnnounce: false });
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Too short', ' ']);
});

test('of two texts in quick succession only the newer is said, after its delay', async () => {
  const { rerender, unmount } = await renderHook(useAccessibilityAnnouncement, {
    wrapper,
    initialProps: { stringToAnnounce: 'old', shouldAnnounce: true, delayMs: 300 },
  });
  await act(() => jest.advanceTimersByTime(100));
  await rerender({ stringToAnnounce: 'new', shouldAnnounce: true, delayMs: 300 });
  await act(() => jest.advanceTimersByTime(299));
  expect(announce).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(1));
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['new']);

  await rerender({ stringToAnnounce: 'late', shouldAnnounce: true, delayMs: 300 });
  await unmount();
  jest.advanceTimersByTime(300);
  expect(announce).toHaveBeenCalledTimes(1);
});
