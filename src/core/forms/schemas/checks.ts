import * as v from 'valibot';

/**
 * One check of a text. Its type is what the form reports with the error; without a message the
 * screen has words of its own.
 */
export const check = (
  type: string,
  passes: (value: string) => boolean,
  message = '',
): v.BaseValidation<string, string, v.BaseIssue<string>> => ({ ...v.check(passes, message), type });

export const required = (message?: string) => check('required', (value) => value !== '', message);
export const matches = (pattern: RegExp, message?: string) =>
  check('matches', (value) => pattern.test(value), message);

/** A field that was never touched holds nothing, which counts as the empty text. */
export const text = v.optional(v.string(), '');
