import { readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { UserError } from './UserError.ts';

/*
 * How the bundler writes the scripts of the web build. What the steps after it know of that stands here, so that
 * one look tells what another version of it has changed.
 */

export const SCRIPT_FOLDER = '/_expo/static/js/web/';

/** The code of each script, by its address. */
export type BuiltScripts = Map<string, string>;

/** A script's modules, and the lines by which the bundler's loader starts the app or learns that a script has come. */
const STATEMENT = /\n(?=__d\(|\(function\(\)\{var s=typeof document|\(globalThis\.__start)/;
const MODULE = '__d(';
const LAST_WORDS = '(function(){var s=typeof document';
/** A module's number and what it imports. */
const LINKS = /(?<=\}),\d+(?:,[[{].*)?\);$/;
/** What a script asks for later: a module's number, and the files that it takes. */
const LATER = /"(\d+)":(\["\/_expo\/static\/js\/web\/[^\]]*\])/g;
const ADDRESS = /\/_expo\/static\/js\/web\/[\w$.@-]+\.js/g;
const TAGS = /<script src="(\S+)" defer><\/script><script src="(\S+)" defer><\/script>/;

/** Reads all scripts. Where they no longer look as these steps expect, there would be nothing for them to do. */
export async function readScripts(build: string): Promise<BuiltScripts> {
  const folder = join(build, SCRIPT_FOLDER);
  const names = (await readdir(folder)).filter((name) => name.endsWith('.js'));
  const scripts = new Map(
    await Promise.all(
      names.map(
        async (name) => [SCRIPT_FOLDER + name, await readFile(join(folder, name), 'utf8')] as const,
      ),
    ),
  );
  const codes = [...scripts.values()];
  if (!codes.some((code) => splitStatements(code).some(isModule)))
    throw new UserError(
      'The built scripts have no modules. Does the bundler write them otherwise?',
    );
  if (!codes.some((code) => findLater(code).length > 0))
    throw new UserError('No built script asks for another. Does the bundler write that otherwise?');
  return scripts;
}

/** Puts scripts in the place of those that were read. */
export async function writeScripts(build: string, before: BuiltScripts, after: BuiltScripts) {
  const gone = [...before.keys()].filter((path) => !after.has(path));
  await Promise.all(gone.map((path) => rm(join(build, path))));
  await Promise.all([...after].map(([path, code]) => writeFile(join(build, path), code)));
}

/** Each begins a line of its own. */
export const splitStatements = (code: string): string[] => code.split(STATEMENT);
export const joinStatements = (statements: string[]): string => statements.join('\n');

export const isModule = (statement: string): boolean => statement.startsWith(MODULE);

/** Whether it tells the loader that a script has come whole: each must end so. */
export const isLastWords = (statement: string): boolean => statement.startsWith(LAST_WORDS);

/** Changes a module's own code, and leaves alone by what number and imports the loader knows it. */
export async function changeModule(module: string, change: (code: string) => Promise<string>) {
  const [links = ');'] = LINKS.exec(module) ?? [];
  return (await change(module.replace(LINKS, ');'))).replace(/\);$/, () => links);
}

/** The modules that a script asks for later, with the addresses of the files that each takes. */
export const findLater = (code: string): { id: string; paths: string[] }[] =>
  [...code.matchAll(LATER)].map(([, id = '', list = '']) => ({ id, paths: JSON.parse(list) }));

export const changeLater = (code: string, change: (paths: string[]) => string[]): string =>
  code.replaceAll(
    LATER,
    (_, id: string, list: string) => `"${id}":${JSON.stringify(change(JSON.parse(list)))}`,
  );

export const findAddresses = (code: string): string[] => code.match(ADDRESS) ?? [];

export const changeAddresses = (text: string, change: (path: string) => string): string =>
  text.replaceAll(ADDRESS, change);

/** The page's tags for its first scripts: the loader's, and that of the first screen. */
export function findTags(page: string): { tags: string; loader: string; first: string } {
  const [tags, loader, first] = TAGS.exec(page) ?? [];
  if (!tags || !loader || !first) throw new UserError('The built page names no scripts.');
  return { tags, loader, first };
}
