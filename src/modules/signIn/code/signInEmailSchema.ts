import * as v from 'valibot';
import { EMAIL_STRICT } from '@/core/forms/patterns/patterns';
import { matches, required, text } from '@/core/forms/schemas/checks';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/core/forms/schemas/schemaStrings';

/**
 * Keyboards leave a blank behind an address they fill in. Domains aren't judged: the address belongs
 * to an account, or it doesn't.
 */
export const signInEmailSchema = v.object({
  email: v.pipe(
    text,
    v.trim(),
    required(templateTs1('emailRequiredErrorText')),
    matches(EMAIL_STRICT, templateTs1('emailErrorText')),
  ),
});
