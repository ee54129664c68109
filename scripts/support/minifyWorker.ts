import { readFile, writeFile } from 'node:fs/promises';
import { workerData } from 'node:worker_threads';
import { type MinifyOptions, minify } from 'terser';

/** Where a module begins, or one of the few lines that the bundler adds for its loader. */
const STATEMENT = /\n(?=__d\(|\(function\(\)\{var s=typeof document|\(globalThis\.__start)/;
const LOADER_LINE = /^\(/;
/** A module's number and what it imports, which the next steps read as they are. */
const LINKS = /(?<=\}),\d+(?:,[[{].*)?\);$/;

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

/** As the bundler itself does it. */
const OPTIONS: MinifyOptions = {
  compress: { arrows: false, reduce_funcs: false },
  mangle: { nth_identifier: { get: nameOf } },
  format: { ascii_only: true, quote_style: 3, wrap_iife: true },
};

/** Each module keeps a line of its own, by which the next steps tell them apart. */
async function minifyScript(path: string) {
  const statements = (await readFile(path, 'utf8')).split(STATEMENT);
  for (const [index, statement] of statements.entries()) {
    if (LOADER_LINE.test(statement)) continue;
    const [links] = LINKS.exec(statement) ?? [];
    const { code = '' } = await minify(statement.replace(LINKS, ');'), OPTIONS);
    statements[index] = links ? code.replace(/\);$/, () => links) : code;
  }
  await writeFile(path, statements.join('\n'));
}

for (const path of workerData as string[]) await minifyScript(path);
