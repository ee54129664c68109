import { Readable } from 'node:stream';
import { printTroubles } from './printTroubles.ts';

test('of what the app’s server says, only warnings and errors are printed, with all their lines', async () => {
  const output = [
    'Starting Metro Bundler',
    '',
    'Waiting on http://localhost:8081',
    'Web Bundled 70ms index.ts (1 module)',
    'Web Bundling failed 1363ms index.ts (1 module)',
    'Unable to resolve "./gone" from "index.ts"',
    '',
    'Import stack:',
    '\u001B[32mWeb Bundled \u001B[39m\u001B[2m70ms\u001B[22m index.ts (1 module)',
    '',
    ' WARN  Out of date',
  ];
  let printed = '';
  await printTroubles(Readable.from(output.map((line) => `${line}\n`)), (text) => {
    printed += text;
  });
  expect(printed).toBe(`Web Bundling failed 1363ms index.ts (1 module)
Unable to resolve "./gone" from "index.ts"

Import stack:
 WARN  Out of date
`);
});
