/*
 * Checks how validateAddressBase judges an answer from the address service, and how addressesMatch
 * compares addresses. Each validation case starts from one answer that passes the default checks
 * and overrides just the fields under test. The validate helper feeds that answer, or a thrown
 * error, through a stubbed request and lays config changes over the default config.
 */
import type { AddressVerificationResponse } from '@/core/profile/endpoints';
import { addressesMatch } from '../address/compareAddresses';
import {
  type AddressValidationConfig,
  defaultAddressPrecheckConfig,
  defaultAddressValidationConfig,
} from './addressValidationConfig';
import {
  AddressValidationRequestFailedError,
  InvalidAddressError,
  validateAddressBase,
} from './validateAddressBase';

/**
 * Has no address2 or country_code, so the first test can see them filled in.
 */
const suggestion = { address1: '1 Main St', city: 'Rogers', state: 'AR', postal_code: '72756' };
const good: AddressVerificationResponse = {
  is_success: true,
  is_deliverable: true,
  is_po_box: false,
  is_commercial: false,
  is_private_mailbox: false,
  is_cmra: false,
  suggested_address: suggestion,
};

const validate = (
  response: Partial<AddressVerificationResponse> | Error,
  config: Partial<AddressValidationConfig> = {},
) =>
  validateAddressBase(
    async () => {
      // Throwing inside the async function rejects its promise, just as a failed request would.
      if (response instanceof Error) throw response;
      // The override is spread last, so an explicit undefined removes the good suggestion.
      return { ...good, ...response };
    },
    {},
    { ...defaultAddressValidationConfig, ...config },
  );

test('a good address comes back as the post writes it', async () => {
  // toEqual treats an undefined property like a missing one, so suggestedChanges may also be
  // absent.
  await expect(validate({})).resolves.toEqual({
    verifiedAddress: { ...suggestion, address2: '', country_code: 'USA' },
    suggestedChanges: undefined,
  });
});

const cityOf = (length: number) => ({
  suggested_address: { ...suggestion, city: 'x'.repeat(length) },
});

// Failed names are compared in order: DELIVERABLE comes before PO_BOX although the response lists
// them the other way round. A city of 40 characters passes and one of 41 fails. An empty
// smarty_suggested_changes object is still truthy, so STANDARDIZED fails.
test.each<[string[], Partial<AddressVerificationResponse>, Partial<AddressValidationConfig>?]>([
  [[], cityOf(40)],
  [['SUGGESTED_ADDRESS_VALIDATION'], cityOf(41)],
  [['DELIVERABLE', 'PO_BOX'], { is_po_box: true, is_deliverable: false }],
  [['COMMERCIAL'], { is_po_box: true, is_commercial: true }, { validationOptOuts: ['PO_BOX'] }],
  [[], { suggested_address: undefined }, { validationOptOuts: ['SUGGESTED_ADDRESS_VALIDATION'] }],
  [['STANDARDIZED'], { smarty_suggested_changes: {} }, defaultAddressPrecheckConfig],
  [['CMRA'], { is_success: false, is_cmra: true }, { requireAPISuccess: false }],
])('%j fail for %j', async (failed, response, config = {}) => {
  // Turns a rejection into a value, so that passing and failing rows share the assertions below.
  const error = await validate(response, config).then(
    () => undefined,
    (thrown) => thrown,
  );
  if (failed.length > 0) expect(error).toBeInstanceOf(InvalidAddressError);
  const { errors = {} } = error ?? {};
  expect(Object.keys(errors).filter((state) => errors[state])).toEqual(failed);
  // A skipped check must leave no entry at all, not even false.
  for (const skipped of config.validationOptOuts ?? []) expect(errors).not.toHaveProperty(skipped);
});

test('an address that couldn’t be checked stops the customer only where it must be', async () => {
  const offline = new Error('offline');
  await expect(validate(offline)).rejects.toMatchObject({ error: offline });
  await expect(validate({ is_success: false })).rejects.toBeInstanceOf(
    AddressValidationRequestFailedError,
  );
  // The request gave no answer to check, so going on means resolving without a result.
  await expect(validate(offline, { requireAPISuccess: false })).resolves.toBeUndefined();
});

test('case, blanks and an empty second line make no other address', () => {
  const entered = {
    addressLine1: ' 1 main ST',
    addressLine2: '',
    city: 'rogers',
    state: 'AR',
    postalCode: '72756',
  };
  // Here the entered second line is empty and the suggestion has none; the two must count as
  // equal.
  expect(addressesMatch(entered, suggestion)).toBe(true);
  expect(addressesMatch({ ...entered, postalCode: '72757' }, suggestion)).toBe(false);
  expect(addressesMatch(entered, undefined)).toBe(false);
});
