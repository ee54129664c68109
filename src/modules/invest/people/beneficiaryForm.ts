import * as v from 'valibot';
import { isValidDate } from '@/core/dates/readDate';
import { formatPhoneNumberForApi, toPhoneNumber } from '@/core/format/phone';
import { check, matches, required } from '@/core/forms/schemas/checks';
import { isDateOfBirthTooLongAgo, isDateOfBirthTooRecent } from '@/core/forms/schemas/dobSchemas';
import { EMAIL_STRICT, PHONE_NUMBER } from '@/core/forms/schemas/patterns';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  convertBeneficiaryDateFormat,
  convertBeneficiaryDateToApiFormat,
} from '@/domain/invest/beneficiaryDates';
import type { InvestBeneficiary } from '@/domain/invest/endpoints';
import '@/core/forms/schemas/strings';

const text = v.string();
/** The blank message marks the field without words. */
const name = v.pipe(text, v.trim(), required(' '));
const contact = {
  email: v.pipe(
    text,
    v.trim(),
    required(' '),
    matches(EMAIL_STRICT, templateTs1('emailErrorText')),
  ),
  phoneNumber: v.pipe(text, required(' '), matches(PHONE_NUMBER, templateTs1('phoneErrorText'))),
};
const date = (isRight: (date: string) => boolean) =>
  v.pipe(
    text,
    required(' '),
    check(
      'invalid',
      (value) => isValidDate(value, 'MM/dd/yyyy') && isRight(value),
      templateTs1('dateOfBirthFormatErrorText'),
    ),
  );
const isPast = (value: string) => !isDateOfBirthTooRecent({ value, minAge: 0 });

export const linkBeneficiarySchema = v.variant('type', [
  v.object({
    type: v.literal('PERSON'),
    name,
    ...contact,
    dob: date((value) => isPast(value) && !isDateOfBirthTooLongAgo(value)),
    primary_contact: text,
    formation_date: text,
  }),
  v.object({
    type: v.literal('ENTITY'),
    name,
    ...contact,
    dob: text,
    primary_contact: name,
    formation_date: date(isPast),
  }),
]);

export const trustedContactSchema = v.object({ fullName: name, ...contact });

export type BeneficiaryForm = {
  type: InvestBeneficiary['type'];
  name: string;
  email: string;
  phoneNumber: string;
  primary_contact: string;
  formation_date: string;
  dob: string;
};

export const toForm = (held?: InvestBeneficiary): BeneficiaryForm => ({
  type: held?.type ?? 'PERSON',
  name: held?.name ?? '',
  email: held?.email ?? '',
  phoneNumber: toPhoneNumber(held?.phone),
  primary_contact: held?.primary_contact ?? '',
  formation_date: convertBeneficiaryDateFormat(held?.formation_date) ?? '',
  dob: convertBeneficiaryDateFormat(held?.dob) ?? '',
});

/** What was typed for the other kind of beneficiary stays behind. */
export function toBeneficiary(form: BeneficiaryForm, percentage: number): InvestBeneficiary {
  const { type, name, email, phoneNumber, primary_contact } = form;
  const own =
    type === 'PERSON'
      ? { dob: convertBeneficiaryDateToApiFormat(form.dob) }
      : {
          primary_contact,
          formation_date: convertBeneficiaryDateToApiFormat(form.formation_date),
        };
  return { name, email, phone: formatPhoneNumberForApi(phoneNumber), type, percentage, ...own };
}
