import { createInterface } from 'node:readline';
import type { Readable } from 'node:stream';
import { stripVTControlCharacters } from 'node:util';

/** What a development server says while all is well. */
const CHATTER = [
  /^Networking has been disabled/,
  /^Starting (project at|Metro Bundler)/,
  /^Using .* as the root directory/,
  /^React Compiler enabled/,
  /^Waiting on /,
  /^Logs for your project/,
  /Bundled [\d.]+ms/,
  /^(\w+ )? (LOG|INFO|DEBUG) /,
];

/**
 * Hands on a server's warnings and errors, whole: whatever isn't known to be chatter counts as one,
 * with the empty lines in it.
 */
export async function printTroubles(output: Readable, print: (text: string) => void) {
  let isTrouble = false;
  for await (const line of createInterface({ input: output })) {
    const text = stripVTControlCharacters(line);
    if (text.trim()) isTrouble = !CHATTER.some((pattern) => pattern.test(text));
    if (isTrouble) print(`${line}\n`);
  }
}
