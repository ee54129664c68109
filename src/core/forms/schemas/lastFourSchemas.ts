import * as v from 'valibot';
import {
  GENERIC_LAST_FOUR,
  PHONE_NUMBER_LAST_FOUR,
  SSN_LAST_FOUR,
  TAX_ID_LAST_FOUR,
} from '@/core/forms/patterns/patterns';
import { matches, text } from './checks';

export const lastFourSchema = v.object({ lastFour: v.pipe(text, matches(GENERIC_LAST_FOUR)) });
export const ssnLastFourSchema = v.object({ ssnLastFour: v.pipe(text, matches(SSN_LAST_FOUR)) });
export const taxIdLastFourSchema = v.object({
  taxIdLastFour: v.pipe(text, matches(TAX_ID_LAST_FOUR)),
});
export const phoneNumberLastFourSchema = v.object({
  phoneNumberLastFour: v.pipe(text, matches(PHONE_NUMBER_LAST_FOUR)),
});
