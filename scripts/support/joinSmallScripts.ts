import { createHash } from 'node:crypto';
import {
  type BuiltScripts,
  changeLater,
  findLater,
  joinStatements,
  readScripts,
  SCRIPT_FOLDER,
  writeScripts,
} from './builtScripts.ts';

const SMALL_LENGTH = 20_000;
/** Between files of this size a slow phone can answer the customer. */
const JOINED_LENGTH = 100_000;
/** Code that comes in the time which one more request takes on a slow network. */
const REQUEST_LENGTH = 35_000;

/** What most customers wait for while little has come yet, by how its own file is called. */
const FIRST =
  /^\S+\/(?:AppStack|EcomStack|LaterSections|OnboardBankingStack|OnboardingWalletStack)-/;
/** From there all products are opened. */
const HOME = /\/(?:AppStack|LaterSections)-/;

/** A screen or part of the app that comes when it's due. */
type Opening = {
  files: Set<string>;
  askedForBy: Set<string>;
  /** What has come by then in any case. */
  atHand: Set<string>;
  weight: number;
};

type Group = { paths: string[]; length: number; wantedBy: Set<Opening>; weight: number };
type Match = { partner?: Group; saving: number };

/**
 * The bundler puts what a set of screens shares into a file of its own, so that a product consists of 100
 * files, most of them tiny. Here those are joined that are mostly wanted together. Each stays in one file only,
 * so that no code comes twice; what comes along unasked doesn't run (`runCodeInPieces.ts`).
 */
export async function joinSmallScripts(build: string) {
  const scripts = await readScripts(build);
  const newPaths = new Map<string, string>();
  for (const { paths } of groupSmallScripts(scripts)) {
    const name = `joined-${createHash('md5').update(paths.join()).digest('hex')}.js`;
    for (const path of paths) newPaths.set(path, SCRIPT_FOLDER + name);
  }

  const joined: BuiltScripts = new Map();
  for (const [path, code] of scripts) {
    const changed = changeLater(code, (paths) => [
      ...new Set(paths.map((old) => newPaths.get(old) ?? old)),
    ]);
    const newPath = newPaths.get(path) ?? path;
    const before = joined.get(newPath);
    joined.set(newPath, before ? joinStatements([before, changed]) : changed);
  }
  await writeScripts(build, scripts, joined);
}

/** Joins two groups again and again, those first where it saves the most, until it saves nothing. */
function groupSmallScripts(scripts: BuiltScripts): Group[] {
  const openings = findOpenings(scripts);
  const groups: Group[] = [];
  for (const [path, { length }] of scripts) {
    const wantedBy = openings.filter(({ files, atHand }) => files.has(path) && !atHand.has(path));
    if (length < SMALL_LENGTH && wantedBy.length > 0)
      groups.push({ paths: [path], length, wantedBy: new Set(wantedBy), weight: weigh(wantedBy) });
  }

  const matches = new Map<Group, Match>();
  const findMatch = (group: Group) => {
    let best: Match = { saving: 0 };
    for (const partner of groups) {
      const saving = partner === group ? 0 : savingOf(group, partner);
      if (saving > best.saving) best = { partner, saving };
    }
    matches.set(group, best);
  };
  for (const group of groups) findMatch(group);

  for (;;) {
    let first: Group | undefined;
    let best: Match = { saving: 0 };
    for (const [group, match] of matches)
      if (match.saving > best.saving) [first, best] = [group, match];
    const second = best.partner;
    if (!first || !second) return groups;

    first.paths.push(...second.paths);
    first.length += second.length;
    first.wantedBy = first.wantedBy.union(second.wantedBy);
    first.weight = weigh(first.wantedBy);
    groups.splice(groups.indexOf(second), 1);
    matches.delete(second);
    for (const [group, { partner, saving }] of matches) {
      const newSaving = group === first ? 0 : savingOf(group, first);
      if (group === first || partner === first || partner === second) findMatch(group);
      else if (newSaving > saving) matches.set(group, { partner: first, saving: newSaving });
    }
  }
}

const weigh = (openings: Iterable<Opening>) => {
  let sum = 0;
  for (const { weight } of openings) sum += weight;
  return sum;
};

/** The requests that it saves, less the code that comes along unasked. */
function savingOf(one: Group, other: Group): number {
  if (one.length + other.length > JOINED_LENGTH) return 0;
  const both = weigh(one.wantedBy.intersection(other.wantedBy));
  return (
    both * REQUEST_LENGTH - (one.weight - both) * other.length - (other.weight - both) * one.length
  );
}

function findOpenings(scripts: BuiltScripts): Opening[] {
  const openings = new Map<string, Opening>();
  for (const [path, code] of scripts) {
    for (const { id, paths: files } of findLater(code)) {
      const opening = openings.get(id) ?? {
        files: new Set(files),
        askedForBy: new Set(),
        atHand: new Set(scripts.keys()),
        weight: FIRST.test(files[0] ?? '') ? 100 : 1,
      };
      opening.askedForBy.add(path);
      if (HOME.test(path)) opening.weight = Math.max(opening.weight, 10);
      openings.set(id, opening);
    }
  }

  const all = [...openings.values()];
  const askers = new Map<string, Opening[]>();
  for (const path of new Set(all.flatMap(({ askedForBy }) => [...askedForBy])))
    askers.set(
      path,
      all.filter(({ files }) => files.has(path)),
    );
  for (let isSettled = false; !isSettled; ) {
    // Whichever way a script came, what it came with is there, and what was before.
    const atHandOf = new Map(
      [...askers].map(([path, ways]) => [
        path,
        intersect(ways.map(({ files, atHand }) => files.union(atHand))),
      ]),
    );
    isSettled = true;
    for (const opening of all) {
      const atHand = intersect([...opening.askedForBy].map((path) => atHandOf.get(path)));
      if (atHand.size < opening.atHand.size) isSettled = false;
      opening.atHand = atHand;
    }
  }
  return all;
}

/** Nothing is at hand where the first script asks, which comes by itself. */
const intersect = ([first = new Set(), ...others]: (Set<string> | undefined)[]) =>
  others.reduce<Set<string>>((left, right = new Set()) => left.intersection(right), first);
