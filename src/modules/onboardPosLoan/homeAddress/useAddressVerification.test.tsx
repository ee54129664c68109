/*
 * Runs the hook against a real store with only fetch and the session replaced, so the request and
 * the reshaping of the reply are tested with it. The helper open renders the hook, answer makes
 * the reply, and asked gathers the request bodies. One test follows a mailing and a home check
 * that succeed; the table follows three failures, which must reject and store nothing.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { AddressVerificationError } from '@/core/forms/addressVerification/validateAddressBase';
import { createStore } from '@/core/store/createStore';
import { useAddressVerification } from './useAddressVerification';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const place = { city: 'Rogers', state: 'AR' };
const entered = { addressLine1: '1 main st', ...place, postalCode: '72756' };
const suggested_address = { address1: '1 Main St', ...place, postal_code: '72756' };

/**
 * Called at the time of a request, so a test may set it before or after the hook is rendered, but
 * must do so before the first check.
 */
let answer: () => Response;
const asked: unknown[] = [];

async function open(addresses: Parameters<typeof useAddressVerification>[0]) {
  const store = createStore();
  return renderHook(() => useAddressVerification(addresses), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
}

beforeEach(() => {
  // Emptied in place, as the mock keeps pushing to this same array. Leftovers would break the
  // comparison below, which also compares lengths.
  asked.length = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    asked.push(await (request as Request).json());
    return answer();
  });
});

test('an address is held as it was entered and as the post writes it', async () => {
  answer = () => Response.json({ is_success: true, suggested_address });
  const { result } = await open({ mailingAddress: entered, previousAddress: entered });
  await act(() => result.current.getVerifiedMailingAddress());
  await act(() => result.current.getVerifiedHomeAddress());
  // The reply has neither a second address line nor a country, so both are expected from the
  // formatting.
  const verified = { ...suggested_address, address2: '', country_code: 'USA' };
  expect(result.current).toMatchObject({
    verifiedHomeAddress: verified,
    unverifiedHomeAddress: entered,
    verifiedMailingAddress: verified,
    unverifiedMailingAddress: entered,
  });
  expect(asked).toMatchObject([{ address_type: 'MAILING' }, { address_type: 'HOME' }]);
});

// The last column tells whether the error must be an AddressVerificationError. A reply of 200 with
// is_success false counts as a refusal even though it brings a suggestion, while a 500 says
// nothing about the address.
test.each([
  ['refused', () => Response.json({ type: 'ADDRESS_INVALID' }, { status: 400 }), true],
  ['not found', () => Response.json({ is_success: false, suggested_address }), true],
  ['not checked', () => Response.json({}, { status: 500 }), false],
])('an address that was %s leaves no other in its place', async (_, reply, isRefusal) => {
  const { result } = await open({ homeAddress: entered });
  answer = reply;
  const error = await act(() => result.current.getVerifiedHomeAddress().catch((thrown) => thrown));
  expect(error instanceof AddressVerificationError).toBe(isRefusal);
  // Without this the 500 row would also pass if nothing was thrown, since undefined is no
  // AddressVerificationError either.
  expect(error).toBeTruthy();
  expect(result.current.verifiedHomeAddress).toBeUndefined();
});
