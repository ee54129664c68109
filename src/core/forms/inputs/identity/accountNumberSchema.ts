import * as v from 'valibot';
import { ACCOUNT_NUMBER } from '@/core/forms/patterns/patterns';
import { matches, required, text } from '@/core/forms/schemas/checks';

export const MAX_LENGTH_ACCOUNT_NUMBER = 17;

export const accountNumberSchema = v.object({
  accountNumber: v.pipe(text, matches(ACCOUNT_NUMBER), required()),
});
