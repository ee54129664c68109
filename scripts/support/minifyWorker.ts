import { readFile, writeFile } from 'node:fs/promises';
import { workerData } from 'node:worker_threads';
import { type MinifyOptions, minify } from 'terser';
import { changeModule, isModule, joinStatements, splitStatements } from './builtScripts.ts';

/** The files to make small, and how the bundler would do it. */
export type MinifyWork = { paths: string[]; options: BundlersOptions };
export type BundlersOptions = Pick<MinifyOptions, 'compress' | 'output'>;

const LETTERS = 'etnrisouaflchpdvmgybxwkjqzSATCPEIDRLMOBNFUHVGWKYXJQZ$_';
const CHARACTERS = `${LETTERS}0123456789`;

/** Names that are the same in every module compress far better than the best ones for each. */
function nameOf(place: number): string {
  let name = LETTERS.charAt(place % LETTERS.length);
  let rest = Math.floor(place / LETTERS.length);
  while (rest > 0) {
    rest -= 1;
    name += CHARACTERS.charAt(rest % CHARACTERS.length);
    rest = Math.floor(rest / CHARACTERS.length);
  }
  return name;
}

/** Each module keeps a line of its own, by which the next steps tell them apart. */
export async function minifyScript(script: string, options: BundlersOptions): Promise<string> {
  const makeSmall = async (code: string) =>
    (await minify(code, { ...options, mangle: { nth_identifier: { get: nameOf } } })).code ?? '';
  const statements = splitStatements(script);
  for (const [index, statement] of statements.entries()) {
    if (isModule(statement)) statements[index] = await changeModule(statement, makeSmall);
    // What comes before the first module. The loader's own lines follow, and are small.
    else if (index === 0) statements[index] = await makeSmall(statement);
  }
  return joinStatements(statements);
}

async function minifyFiles({ paths, options }: MinifyWork) {
  for (const path of paths)
    await writeFile(path, await minifyScript(await readFile(path, 'utf8'), options));
}

if (workerData) void minifyFiles(workerData);
