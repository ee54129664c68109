import * as v from 'valibot';
import { required, text } from '@/core/forms/schemas/checks';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export const USERNAME_MAX_LENGTH = 20;

/** The blank message marks the field without words. */
export const usernameSchema = v.object({
  username: v.pipe(
    text,
    v.trim(),
    required(' '),
    v.maxLength(USERNAME_MAX_LENGTH, templateTs1('usernameMaxLengthError')),
  ),
});
