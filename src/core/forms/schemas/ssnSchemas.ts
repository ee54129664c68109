import * as v from 'valibot';
import { templateTs1 } from '@/core/strings/templateTs1';
import { check, matches, required, text } from './checks';
import { RELAXED_SSN, SSN_OR_ITIN } from './patterns';
import './strings';

/** Numbers from advertisements and keyboards that never belonged to a taxpayer. */
const DENIED = ['078051120', '219099999', '123456789', '987654321'];
const ONE_DIGIT_ONLY = /^(\d)\1{8}$/;

const message = templateTs1('ssnOrItinErrorText');
const notDenied = check('ssnInDenyList', (value) => !isDeniedTaxId(value), message);

const ssnField = v.pipe(text, required(message), matches(SSN_OR_ITIN, message), notDenied);

/** For a screen that holds the tax id under another name. */
export const getSsnSchemaField = () => ssnField;

export const ssnSchema = v.object({ ssnOrItin: ssnField });

export const optionalSsnSchema = v.object({
  ssnOrItin: v.optional(v.pipe(v.string(), matches(SSN_OR_ITIN, message), notDenied)),
});

export const relaxedSsnSchema = v.object({
  ssnOrItin: v.pipe(text, required(message), matches(RELAXED_SSN, message)),
});

export function isDeniedTaxId(value: string): boolean {
  const digits = value.replaceAll('-', '');
  return DENIED.includes(digits) || ONE_DIGIT_ONLY.test(digits);
}
