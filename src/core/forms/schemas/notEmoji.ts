import { templateTs1 } from '@/core/strings/templateTs1';
import { check } from './checks';
import './schemaStrings';

/** Pictures, flags (pairs of letters of their own) and digits in a key. */
const EMOJI = /\p{Extended_Pictographic}|\p{Regional_Indicator}|\u20E3/u;

export const notEmoji = () =>
  check('notEmoji', (value) => !EMOJI.test(value), templateTs1('emojiErrorText'));
