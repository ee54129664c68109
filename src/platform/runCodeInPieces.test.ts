/*
 * Runs the script that splits up module execution inside a made-up page, once for each test, so
 * that no state carries over. `startPage` compiles it with Babel and passes the globals it reads
 * as parameters. A file stays under way until the test calls `arrive`, and `asked` keeps the order
 * of requests. `settle` leaves time for the pieces, which run on messages between ports.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { transformSync } from '@babel/core';

type Bundler = {
  __d: (factory: () => void, id: number, imports: object) => void;
  __r: (id: number) => void;
  __loadBundleAsync: ((files: string[]) => Promise<void>) & {
    isReady: (files: string[]) => boolean;
  };
  __fetchAhead: <Result>(load: () => Result) => Result;
};

const channels: MessageChannel[] = [];
class Channel extends MessageChannel {
  constructor() {
    super();
    channels.push(this);
  }
}
afterEach(() => {
  // `splice(0)` also empties the list for the next test. Closing one port closes its partner, and
  // an open one that listens could keep Node running.
  for (const { port1 } of channels.splice(0)) port1.close();
});

/** The script in a browser's page, with a bundler whose files come when the test says so. */
function startPage() {
  const { code = '' } =
    transformSync(readFileSync(join(__dirname, 'runCodeInPieces.ts'), 'utf8'), {
      configFile: false,
      filename: 'runCodeInPieces.ts',
      presets: ['@babel/preset-typescript'],
    }) ?? {};
  const factories = new Map<number, () => void>();
  const page = {
    __d: (factory: () => void, id: number) => factories.set(id, factory),
    // The factory runs at each call, so a module that ran twice would show up twice in `ran`.
    __r: (id: number) => factories.get(id)?.(),
  } as unknown as Bundler;
  const document = { baseURI: 'http://localhost' };
  // The names and the values below must keep the same order. With another platform or `__DEV__`
  // on, the script would return at once and wrap nothing.
  new Function('globalThis', 'document', 'process', '__DEV__', 'MessageChannel', code ?? '')(
    page,
    document,
    { env: { EXPO_OS: 'web' } },
    false,
    Channel,
  );

  const asked: string[] = [];
  const arrivals = new Map<string, () => void>();
  const load = async ([file = '']: string[]) => {
    if (arrivals.has(file)) return;
    asked.push(file);
    await new Promise<void>((arrive) => arrivals.set(file, arrive));
  };
  // Assigned only after the script has run, because its setter wraps the loader given here.
  page.__loadBundleAsync = Object.assign(load, { isReady: () => true });
  const arrive = async (...files: string[]) => {
    for (const file of files) arrivals.get(file)?.();
    await settle();
  };
  return { page, asked, arrive };
}

const settle = () => new Promise((goOn) => setTimeout(goOn, 20));

test('what a customer asks for goes before what is fetched ahead, which then goes on', async () => {
  const { page, asked, arrive } = startPage();
  const isThere = jest.fn();
  void page.__fetchAhead(() => page.__loadBundleAsync(['a', 'b', 'c', 'd', 'e'])).then(isThere);
  await settle();
  expect(asked).toEqual(['a', 'b', 'c']);

  void page.__loadBundleAsync(['1', '2', '3', '4', '5']);
  // Two of the three turns are free now, but they pause while somebody waits for other files. So 1
  // to 5 are asked for, and `d` and `e` only once those have come.
  await arrive('a', 'b');
  expect(asked.slice(3)).toEqual(['1', '2', '3', '4', '5']);
  await arrive('1', '2', '3', '4', '5');
  expect(asked.slice(8)).toEqual(['d', 'e']);
  await arrive('c', 'd', 'e');
  expect(isThere).toHaveBeenCalled();
});

test('only what is imported runs, each module after its own imports', async () => {
  const { page, arrive } = startPage();
  const ran: number[] = [];
  const define = (id: number, imports: object) => page.__d(() => ran.push(id), id, imports);
  // Equal in content but two separate arrays: the script looks a list up by identity, so one leads
  // to module 2 and the other to module 5.
  const [screen, other] = [['joined'], ['joined']];
  define(1, { paths: { 2: screen, 5: other } });
  const isThere = page.__loadBundleAsync(screen);
  define(2, [3, 4]);
  define(3, [4]);
  define(4, []);
  // Its own import is in a file that hasn't come.
  define(5, [6]);
  await settle();
  await arrive('joined');
  await isThere;
  // Module 2 imports 3 and 4, and 3 imports 4, so 4 comes first. Modules 1 and 5 are defined but
  // never run.
  expect(ran).toEqual([4, 3, 2]);
  expect(page.__loadBundleAsync.isReady(screen)).toBe(true);
  expect(page.__loadBundleAsync.isReady(other)).toBe(false);
});
