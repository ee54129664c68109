import * as v from 'valibot';
import { RELAXED_SSN, SSN_OR_ITIN } from '@/core/forms/patterns/patterns';
import { templateTs1 } from '@/core/strings/templateTs1';
import { check, matches, required, text } from './checks';
import { isDeniedTaxId } from './isDeniedTaxId';
import './schemaStrings';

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
