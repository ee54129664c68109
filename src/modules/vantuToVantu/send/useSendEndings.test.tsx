import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SuccessModalContext } from '@/core/dialogs/useSuccessModal';
import { useShowSuccessModal } from './useSendEndings';

test.each([
  [false, ['check mark', 'finished']],
  [true, []],
])('left before the check mark: %s', async (isLeft, expected) => {
  jest.useFakeTimers();
  const seen: string[] = [];
  const wrapper = ({ children }: PropsWithChildren) => (
    <SuccessModalContext value={{ show: () => seen.push('check mark') }}>
      {children}
    </SuccessModalContext>
  );
  const onFinished = () => seen.push('finished');
  const { result, unmount } = await renderHook(() => useShowSuccessModal({ onFinished }), {
    wrapper,
  });
  await act(async () => result.current.showSuccessModal());
  if (isLeft) await unmount();
  await act(() => jest.runAllTimersAsync());
  expect(seen).toEqual(expected);
});
