import { missingDetails } from './useCheckIsAccountRecoveryRequired';

const details = {
  application_id: 'a1',
  first_name: 'Carlos',
  last_name: 'Reyes',
  dob: '1990-05-17',
  ssn: '123454321',
  phone_number: '+12125550101',
  email: 'carlos@example.org',
  address1: '12 Orchard Road',
  city: 'Springdale',
  state: 'AR',
  postal_code: '72764',
  country_code: 'USA',
};

test.each([
  [{}, []],
  [{ email: '' }, ['Email']],
  [{ city: undefined, postal_code: '' }, ['Home Address']],
  [{ city: '', email: undefined, ssn: '' }, ['SSN', 'Email', 'Home Address']],
])('without %j an account can’t be looked up for lack of %j', (gaps, missing) => {
  expect(missingDetails({ ...details, ...gaps })).toEqual(missing);
});
