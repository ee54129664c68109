import * as v from 'valibot';
import { check, required, text } from '@/core/forms/schemas/checks';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** A name for a pocket that no other has, whatever its letter case. `pocketNames` are in lower case. */
export const uniquePocketNameSchema = (pocketNames: string[]) =>
  v.object({
    pocketName: v.pipe(
      text,
      v.trim(),
      required(templateTs1('createSavePocketEmptyErrorText')),
      check(
        'unique-pocket-name-test',
        (name) => !pocketNames.includes(name.toLowerCase()),
        templateTs1('createSavePocketDuplicateErrorText'),
      ),
    ),
  });
