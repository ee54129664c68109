import * as v from 'valibot';
import { PHONE_NUMBER } from '@/core/forms/patterns/patterns';
import { templateTs1 } from '@/core/strings/templateTs1';
import { matches, required, text } from './checks';
import './schemaStrings';

export const phoneNumberSchema = v.object({
  phoneNumber: v.pipe(text, required(' '), matches(PHONE_NUMBER, templateTs1('phoneErrorText'))),
});
