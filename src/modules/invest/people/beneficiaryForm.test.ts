import * as v from 'valibot';
import {
  type BeneficiaryForm,
  linkBeneficiarySchema,
  toBeneficiary,
  toForm,
} from './beneficiaryForm';

const PERSON: BeneficiaryForm = {
  ...toForm(),
  name: 'Ada Barnes',
  email: 'ada@mail.example',
  phoneNumber: '(212) 555-0199',
  dob: '02/03/2015',
};
const TRUST: BeneficiaryForm = {
  ...PERSON,
  type: 'ENTITY',
  dob: '',
  primary_contact: 'Ada Barnes',
  formation_date: '05/06/1880',
};

test.each<[string, BeneficiaryForm, boolean]>([
  ['a child', PERSON, true],
  ['a person without a date of birth', { ...PERSON, dob: '' }, false],
  ['a person to be born', { ...PERSON, dob: '01/01/2190' }, false],
  ['an old trust', TRUST, true],
  ['a trust without a date', { ...TRUST, formation_date: '' }, false],
  ['a trust without a contact', { ...TRUST, primary_contact: ' ' }, false],
  ['half a phone number', { ...PERSON, phoneNumber: '(212) 555' }, false],
])('%s', (_, form, isComplete) => {
  expect(v.safeParse(linkBeneficiarySchema, form).success).toBe(isComplete);
});

test('a beneficiary survives an edit, without what was typed for another kind', () => {
  const trust = toBeneficiary({ ...TRUST, dob: PERSON.dob }, 0.25);
  expect(trust).toEqual({
    name: 'Ada Barnes',
    email: 'ada@mail.example',
    phone: '+12125550199',
    type: 'ENTITY',
    percentage: 0.25,
    primary_contact: 'Ada Barnes',
    formation_date: '1880-05-06',
  });
  expect(toForm(trust)).toEqual(TRUST);
});
