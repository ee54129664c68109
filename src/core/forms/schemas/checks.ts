import * as v from 'valibot';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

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

/** Pictures, flags (pairs of letters of their own) and digits in a key. */
const EMOJI = /\p{Extended_Pictographic}|\p{Regional_Indicator}|\u20E3/u;

export const notEmoji = () =>
  check('notEmoji', (value) => !EMOJI.test(value), templateTs1('emojiErrorText'));
