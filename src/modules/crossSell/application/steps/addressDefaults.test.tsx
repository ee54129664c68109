import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { AddressVerificationRequest } from '@/core/profile/endpoints';
import type { ApplicationAddress } from '@/core/profile/types';
import { createStore } from '@/core/store/createStore';
import { useProfileAddressesPrecheck } from '@/domain/onboarding/banking/useProfileAddressesPrecheck';
import { getAddressesFormDefaultValuesFromPrecheckResult } from './addressDefaults';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const at = (address1: string): ApplicationAddress => ({
  address1,
  city: 'Rogers',
  state: 'AR',
  postal_code: '72756',
  country_code: 'USA',
});

/** The post knows one street, and boxes. */
const check = (address: ApplicationAddress) => ({
  is_success: !address.address1.startsWith('Unchecked'),
  is_deliverable: true,
  is_po_box: address.address1.startsWith('PO Box'),
  suggested_address: { ...address, address1: address.address1.replace('main street', 'Main St') },
  smarty_suggested_changes: address.address1.includes('street') ? {} : undefined,
});

/** What a form begins with when these addresses are on file. */
async function prefill(home?: string, mailing?: string) {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { address }: AddressVerificationRequest = await (input as Request).json();
    return Response.json(check(address));
  });
  const { result } = await renderHook(useProfileAddressesPrecheck, {
    wrapper: ({ children }: PropsWithChildren) => (
      <Provider store={createStore()}>{children}</Provider>
    ),
  });
  const precheck = await act(() =>
    result.current({
      homeAddress: home ? at(home) : undefined,
      mailingAddress: mailing ? at(mailing) : undefined,
    }),
  );
  const { prefillType, defaultValues } = getAddressesFormDefaultValuesFromPrecheckResult(precheck);
  const { homeAddress, mailingAddress } = defaultValues;
  return [prefillType, homeAddress?.addressLine1, mailingAddress?.addressLine1];
}

test.each([
  ['nothing', undefined, undefined, ['NONE', undefined, undefined]],
  ['a home', '1 Main St', undefined, ['HOME_ONLY', '1 Main St', undefined]],
  ['a home written otherwise', '1 main street', undefined, ['HOME_ONLY', '1 Main St', undefined]],
  ['one place written twice', '1 Main St', '1 main street', ['HOME_ONLY', '1 Main St', undefined]],
  ['a box for post', '1 Main St', 'PO Box 12', ['HOME_AND_MAILING', '1 Main St', 'PO Box 12']],
  ['a box to live in', 'PO Box 12', '1 Main St', ['NONE', undefined, undefined]],
])(
  'of what is on file a form takes over what a bank accepts: %s',
  async (_, home, mailing, begins) => {
    expect(await prefill(home, mailing)).toEqual(begins);
  },
);

test('an address that can’t be checked fails the check as a whole', async () => {
  await expect(prefill('1 Main St', 'Unchecked 1')).rejects.toThrow('Failed to precheck addresses');
});
