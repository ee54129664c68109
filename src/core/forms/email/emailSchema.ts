import * as v from 'valibot';
import { DIACRITIC, EMAIL_STRICT } from '@/core/forms/patterns/patterns';
import { check, required, text } from '@/core/forms/schemas/checks';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/core/forms/schemas/schemaStrings';
import { checkKnownDomainsTypo, type KnownDomains } from './checkKnownDomainsTypo';
import { checkEmailDomain } from './emailDomains';

export type EmailSchemaOptions = KnownDomains & {
  /** With a leading dot and in lower case; none allows all. */
  allowedTLDs?: string[];
  allowDiacritics?: boolean;
};

const withoutDiacritics = (value: string) =>
  value.normalize('NFD').replace(new RegExp(DIACRITIC, 'g'), '');

const noDiacritics = check(
  'diacritics-error',
  (value) => !DIACRITIC.test(value.normalize('NFD')),
  templateTs1('emailErrorText'),
);

const wellFormed = (allowDiacritics: boolean) =>
  check(
    'matches',
    (value) => EMAIL_STRICT.test(allowDiacritics ? withoutDiacritics(value) : value),
    templateTs1('emailErrorText'),
  );

const knownTopLevelDomain = (allowedTLDs: string[]) =>
  check(
    'invalid-domain-error',
    (value) => allowedTLDs.length === 0 || checkEmailDomain(allowedTLDs, value.toLowerCase()),
    templateTs1('emailErrorText'),
  );

const noTypo = (known: KnownDomains) =>
  check(
    'typo-in-domain-error',
    (value) => !checkKnownDomainsTypo(known, value),
    templateTs1('emailErrorText'),
  );

/** The check for misspelt domains alone. */
export const isEmailUsingKnowDomainWithTypoSchema = (known: KnownDomains) =>
  v.pipe(text, required(), noTypo(known));

export const emailSchema = ({
  allowedTLDs = [],
  allowDiacritics = false,
  ...known
}: EmailSchemaOptions) =>
  v.object({
    email: v.pipe(
      text,
      // Keyboards leave a blank behind an address they fill in.
      v.trim(),
      required(allowDiacritics ? ' ' : templateTs1('emailRequiredErrorText')),
      ...(allowDiacritics ? [] : [noDiacritics]),
      wellFormed(allowDiacritics),
      knownTopLevelDomain(allowedTLDs),
      noTypo(known),
    ),
  });
