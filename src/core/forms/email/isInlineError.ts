import type { FieldError } from 'react-hook-form';

const INLINE_TYPES: FieldError['type'][] = [
  'invalid-domain-error',
  'typo-in-domain-error',
  'diacritics-error',
  'email',
  'matches',
  'required',
  'manual',
];

/** Whether the e-mail field shows the error itself. */
export const isInlineError = (error: Pick<FieldError, 'type'> | undefined): boolean =>
  error !== undefined && INLINE_TYPES.includes(error.type);
