import { execFileSync } from 'node:child_process';
import { REQUIRED_LISTS } from './requiredLists';

/** Replies that may lack these say the same by null as by an empty list: there are none. */
const ALSO_OPTIONAL = [
  'bonus_tiles',
  'countries',
  'disputes',
  'questions',
  'results',
  'transactions',
];

test('an empty list that comes as null is one wherever it must be there, and nowhere else', () => {
  const { required, optional, others } = readNames();
  expect(required.filter((name) => !REQUIRED_LISTS.has(name))).toEqual([]);
  expect(others.filter((name) => REQUIRED_LISTS.has(name))).toEqual([]);
  expect(optional.filter((name) => REQUIRED_LISTS.has(name)).sort()).toEqual(ALSO_OPTIONAL);
});

function readNames(): Record<'required' | 'optional' | 'others', string[]> {
  const output = execFileSync(process.execPath, ['scripts/test/listsInReplies.ts'], {
    encoding: 'utf8',
  });
  return JSON.parse(output);
}
