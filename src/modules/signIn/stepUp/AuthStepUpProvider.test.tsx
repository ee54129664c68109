/*
 * Tests the step-up provider through a small child that asks for the passcode in an effect and
 * takes the request back on cleanup. A mock that draws nothing stands in for the modal: its latest
 * props tell whether the passcode is asked for, and calling their `onComplete` plays an accepted
 * passcode.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { Page } from '@/core/navigation/usePageLayers';
import { useAuthStepUp } from '@/core/signIn/useAuthStepUp';
import { AuthStepUpProvider } from './AuthStepUpProvider';
import type { PasscodeStepUpModalProps } from './PasscodeStepUpModal';

const mockModal = jest.fn((_props: PasscodeStepUpModalProps) => null);
jest.mock('./PasscodeStepUpModal', () => ({
  // Jest hoists this factory above the constants, so `mockModal` is read inside the arrow
  // function, at render, when it has been set.
  PasscodeStepUpModal: (props: PasscodeStepUpModalProps) => mockModal(props),
}));
/**
 * The provider loads the modal with a dynamic import, so it can't show at once; waiting inside
 * `act` lets the import and the state update after it settle.
 */
const untilAsked = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));
const isAsked = () => mockModal.mock.lastCall?.[0].isVisible ?? false;

const onExit = jest.fn();
const onComplete = jest.fn();

function Asking({ leavesAtOnce }: { leavesAtOnce: boolean }) {
  const { showStepUpModal } = useAuthStepUp();
  useEffect(() => {
    const takeBack = showStepUpModal({ onComplete, onExit });
    if (leavesAtOnce) takeBack();
    return takeBack;
  }, [showStepUpModal, leavesAtOnce]);
  return null;
}

test.each([
  ['before it could be asked', true],
  ['while it was asked', false],
])('whoever left the screen %s for the passcode isn’t asked there', async (_, leavesAtOnce) => {
  mockModal.mockClear();
  const { rerender } = await render(
    <AuthStepUpProvider>
      <Asking leavesAtOnce={leavesAtOnce} />
    </AuthStepUpProvider>,
  );
  await untilAsked();
  expect(isAsked()).toBe(!leavesAtOnce);
  // Unmounting the child runs its cleanup. In the first case that is the second call of
  // `takeBack`, which has to do no harm.
  await rerender(<AuthStepUpProvider>{null}</AuthStepUpProvider>);
  expect(isAsked()).toBe(false);
  expect(onExit).not.toHaveBeenCalled();
});

test('what follows on the passcode waits for whom a link led elsewhere meanwhile', async () => {
  let isFocused = true;
  let comeBack = () => {};
  const page = {
    isFocused: () => isFocused,
    addListener(_: 'focus', listener: () => void) {
      comeBack = listener;
      return () => {};
    },
  } as unknown as Page;
  await render(
    <AuthStepUpProvider>
      <NavigationContext value={page}>
        <Asking leavesAtOnce={false} />
      </NavigationContext>
    </AuthStepUpProvider>,
  );
  await untilAsked();
  isFocused = false;
  await act(() => mockModal.mock.lastCall?.[0].onComplete());
  expect(isAsked()).toBe(false);
  expect(onComplete).not.toHaveBeenCalled();
  comeBack();
  expect(onComplete).toHaveBeenCalledTimes(1);
});
