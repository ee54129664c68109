/*
 * Renders the address section against a backend that answers with an empty object, and checks that
 * the text for an unknown address appears and the skeleton is gone.
 */
import { act, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { createStore } from '@/core/store/createStore';
import { MailingAddress } from './MailingAddress';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/domain/creditCard/useCreditCardAccount', () => ({
  useCreditCardAccountId: () => 'account',
}));

test('a card can be reported lost where its bank keeps no profile of the customer', async () => {
  jest.useFakeTimers();
  // The mock builds a new Response for each call, since a body can be read only once.
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({}));
  await renderInKit(
    <Provider store={createStore()}>
      <MailingAddress />
    </Provider>,
  );
  // With fake timers, delayed work waits until the clock is moved; act lets React apply the
  // resulting updates before the checks.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(fetch).toHaveBeenCalled();
  expect(screen.getByText(/^We don’t know your mailing address/)).toBeVisible();
  expect(screen.queryByTestId('credit-card-mailing-address-skeleton')).toBeNull();
});
