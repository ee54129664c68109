import { PICTOGRAPHIC } from './pictographicRanges';

export interface TextRun {
  type: 'text' | 'emoji';
  value: string;
}

const EMOJI_RUN = `(?:[${PICTOGRAPHIC}](?:\\uFE0F|\\u200D[A-Za-z0-9_${PICTOGRAPHIC}])*)+`;
const ANY_EMOJI = new RegExp(EMOJI_RUN, 'u');
const CUT_AT_EMOJI = new RegExp(`(${EMOJI_RUN})`, 'u');

export const containsEmoji = (text: string): boolean => ANY_EMOJI.test(text);

/** The text's letters and emoji in order, without empty runs. */
export const splitTextWithEmojis = (text: string): TextRun[] =>
  text
    .split(CUT_AT_EMOJI)
    .map((value, index): TextRun => ({ type: index % 2 ? 'emoji' : 'text', value }))
    .filter((run) => run.value !== '');
