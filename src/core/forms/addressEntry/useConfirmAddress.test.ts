import { act, renderHook } from '@testing-library/react-native';
import type { AddressValidation } from '../addressVerification/useAddressValidation';
import {
  AddressValidationRequestFailedError,
  InvalidAddressError,
} from '../addressVerification/validateAddressBase';
import { useConfirmAddress } from './useConfirmAddress';

const place = { city: 'Rogers', state: 'AR' };
const entered = { addressLine1: '1 main st', addressLine2: '', ...place, postalCode: '72756' };
const verified = {
  address1: '1 Main St',
  address2: '',
  ...place,
  postal_code: '72756',
  country_code: 'USA',
};
const nowhere = { address1: '', city: '', state: '', postal_code: '', country_code: '' };
const invalid = new InvalidAddressError('', {
  errors: { COMMERCIAL: true },
  apiResponse: {} as never,
  formattedSuggestedAddress: undefined,
});

const requestFailed = (status: number) =>
  new AddressValidationRequestFailedError('', { error: { status } });

async function submit(validate?: AddressValidation[0]) {
  const onConfirm = jest.fn();
  const validation = validate && ([validate, {}] as unknown as AddressValidation);
  const { result } = await renderHook(() => useConfirmAddress({ validation, onConfirm }));
  await act(() => result.current.submit(entered));
  return { result, onConfirm };
}

test.each<[string, AddressValidation[0] | undefined, string]>([
  ['isn’t checked', undefined, '1 main st'],
  ['comes from a flow that checks nothing', async () => nowhere, '1 main st'],
  ['couldn’t be checked and needn’t be', async () => undefined, '1 main st'],
  [
    'is the post’s but for its capitals',
    async () => ({ verifiedAddress: verified, suggestedChanges: {} }),
    '1 Main St',
  ],
])('an address that %s is confirmed at once', async (_, validate, addressLine1) => {
  const { onConfirm } = await submit(validate);
  expect(onConfirm.mock.calls).toEqual([[expect.objectContaining({ addressLine1 })]]);
});

test('an address that the post writes otherwise is offered first', async () => {
  const other = { ...verified, address1: '1 Main Street N' };
  const { result, onConfirm } = await submit(async () => ({
    verifiedAddress: other,
    suggestedChanges: {},
  }));
  expect(onConfirm).not.toHaveBeenCalled();
  expect(result.current.offer).toMatchObject({ isVisible: true, verifiedAddress: other });
  await act(() => result.current.offer.onSubmit());
  expect(onConfirm).toHaveBeenCalledWith(
    expect.objectContaining({ addressLine1: '1 Main Street N', postalCode: '72756' }),
  );
});

test.each([
  ['with faults is left to the dialog that names them', invalid, undefined],
  ['that was refused is said to be so', requestFailed(400), 'refused'],
  ['that couldn’t be checked is said to be so', requestFailed(503), 'not checked'],
])('an address %s', async (_, error, failure) => {
  const { result, onConfirm } = await submit(() => Promise.reject(error));
  expect(onConfirm).not.toHaveBeenCalled();
  expect(result.current.failure).toBe(failure);
  await act(() => result.current.confirmEntered());
  expect(onConfirm).toHaveBeenCalledWith(entered);
});
