import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { useAuthStepUp } from '@/core/signIn/useAuthStepUp';
import { AuthStepUpProvider } from './AuthStepUpProvider';
import type { PasscodeStepUpModalProps } from './PasscodeStepUpModal';

const mockModal = jest.fn((_props: PasscodeStepUpModalProps) => null);
jest.mock('./PasscodeStepUpModal', () => ({
  PasscodeStepUpModal: (props: PasscodeStepUpModalProps) => mockModal(props),
}));
const isAsked = () => mockModal.mock.lastCall?.[0].isVisible ?? false;

const onExit = jest.fn();

function Asking({ leavesAtOnce }: { leavesAtOnce: boolean }) {
  const { showStepUpModal } = useAuthStepUp();
  useEffect(() => {
    const takeBack = showStepUpModal({ onComplete: () => {}, onExit });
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
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(isAsked()).toBe(!leavesAtOnce);
  await rerender(<AuthStepUpProvider>{null}</AuthStepUpProvider>);
  expect(isAsked()).toBe(false);
  expect(onExit).not.toHaveBeenCalled();
});
