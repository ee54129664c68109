import * as v from 'valibot';
import { homeAndMailingAddressSchema } from './addressSchema';

const home = {
  addressLine1: '1 Main St',
  addressLine2: '',
  city: 'Rogers',
  state: 'AR',
  postalCode: '72756',
};
const box = { ...home, addressLine1: 'PO Box 12' };

test.each<[string[], object]>([
  [[], { homeAddress: home }],
  [[], { homeAddress: home, mailingAddress: { addressLine1: '' } }],
  [[], { homeAddress: home, sendCardToDifferentAddress: true, mailingAddress: box }],
  [[], { homeAddress: { ...home, addressLine1: 'HC 1', addressLine2: 'Box 4502' } }],
  [['homeAddress.addressLine2'], { homeAddress: { ...home, addressLine2: 'PO Box 12' } }],
  [['homeAddress.addressLine1'], { homeAddress: box, sendCardToDifferentAddress: false }],
  [['mailingAddress'], { homeAddress: home, sendCardToDifferentAddress: true }],
  [
    ['mailingAddress.city'],
    {
      homeAddress: home,
      sendCardToDifferentAddress: true,
      mailingAddress: { ...home, city: 'R' },
    },
  ],
])('%j is wrong in %j', (faults, values) => {
  const { issues = [] } = v.safeParse(homeAndMailingAddressSchema(), values);
  expect(issues.map((issue) => v.getDotPath(issue))).toEqual(faults);
});
