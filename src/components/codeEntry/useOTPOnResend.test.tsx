/*
 * Checks that a resend posts the right contact, then shows either a toast or the error dialog. The
 * cases cover an e-mail, a phone number and a phone request that the server fails, with fetch
 * replaced and the app's own store behind the hook.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { ToastContext } from 'vantu-ui/organisms/toast/useToast';
import { createStore } from '@/core/store/createStore';
import { useOTPOnResend } from './useOTPOnResend';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

test.each([
  ['EMAIL', 'ana@tamlo.example', { email: 'ana@tamlo.example' }, 200],
  ['PHONE', '(212) 555-0100', { phone_number: '+12125550100' }, 200],
  ['PHONE', '(212) 555-0100', { phone_number: '+12125550100' }, 500],
] as const)('a code sent again by %s to %s', async (verificationType, sendTo, sent, status) => {
  const bodies: unknown[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    // The body is read here so that the assertion can see what was sent, such as (212) 555-0100
    // turned into +12125550100.
    bodies.push(await (request as Request).json());
    return Response.json({}, { status });
  });
  const store = createStore();
  const show = jest.fn();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <ToastContext value={{ show } as never}>{children}</ToastContext>
    </Provider>
  );
  const { result } = await renderHook(
    () => useOTPOnResend({ context: 'test', verificationType, sendTo }),
    { wrapper },
  );
  await act(() => result.current.handleResendOTP());

  // The list must hold exactly one body, so a failed request that was repeated would fail the
  // test.
  expect(bodies).toEqual([expect.objectContaining(sent)]);
  expect(result.current.isResending).toBe(false);
  expect(show).toHaveBeenCalledTimes(status === 200 ? 1 : 0);
  expect(store.getState().app?.errorModal.isVisible).toBe(status !== 200);
});
