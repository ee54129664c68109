// A browser runs all the modules that a file brings in one go: on a slow phone that is a second in which
// nothing can be pressed or scrolled. Here they run in pieces, in the order in which they would have run
// anyway. This is a script, not a module: the bundler puts it before all modules, right after its loader.
(() => {
  if (process.env.EXPO_OS !== 'web' || __DEV__ || typeof document === 'undefined') return;

  /** What a phone four times slower still does within 50 ms. */
  const PIECE_MS = 8;
  /** Files under way at once that nobody waits for: whoever taps then has little ahead of them. */
  const FILES_AHEAD = 3;

  type Imports = Record<string, number> & { paths?: Record<string, string[]> };
  type LoadFiles = ((paths: string[]) => Promise<void>) & {
    isReady?: (paths: string[]) => boolean;
  };
  const bundler = globalThis as unknown as {
    __d: (factory: unknown, id: number, imports: Imports) => void;
    __r: (id: number) => unknown;
    __loadBundleAsync: LoadFiles;
    __start: (id: number) => void;
    /** The page's own script asks for the first files, again where one is lost. */
    __isFirstCodeHere?: Promise<void>;
    __fetchAhead: <Result>(load: () => Result) => Result;
  };

  /** What each module imports, until it has run. */
  const waiting = new Map<number, Imports>();
  /** What is imported by each list of files. They may bring more, which others need. */
  const moduleOfFiles = new Map<string[], number>();

  const define = bundler.__d;
  bundler.__d = (factory, id, imports) => {
    define(factory, id, imports);
    waiting.set(id, imports);
    for (const [lazy, files] of Object.entries(imports.paths ?? {}))
      moduleOfFiles.set(files, Number(lazy));
  };

  const importsOf = (id: number) => {
    const { paths, ...imports } = waiting.get(id) ?? {};
    return Object.values(imports).filter((other) => waiting.has(other) && !paths?.[other]);
  };

  /**
   * The module with what it imports before it. Of those that import each other in a circle only the
   * first that is reached is named: as ever, it must have begun when the others run.
   */
  function putInOrder(root: number): number[] {
    const order: number[] = [];
    const places = new Map<number, number>();
    const open: number[] = [];

    function visit(id: number): number {
      const place = places.size;
      places.set(id, place);
      open.push(id);
      let earliest = place;
      for (const other of importsOf(id))
        earliest = Math.min(earliest, places.get(other) ?? visit(other));
      if (earliest < place) return earliest;
      for (const member of open.splice(open.lastIndexOf(id))) places.set(member, Infinity);
      order.push(id);
      return Infinity;
    }
    visit(root);
    return order;
  }

  /** What there is to run. What was asked for last goes first, since somebody waits for it. */
  const lists: { steps: (() => void)[]; end: () => void }[] = [];
  const { port1: piece, port2: bell } = new MessageChannel();
  piece.onmessage = () => {
    const end = performance.now() + PIECE_MS;
    let list = lists.at(-1);
    while (list && performance.now() < end) {
      const step = list.steps.shift();
      if (step) step();
      else lists.splice(lists.indexOf(list), 1)[0]?.end();
      list = lists.at(-1);
    }
    if (list) bell.postMessage(0);
  };

  function run(id: number) {
    if (!waiting.delete(id)) return;
    try {
      bundler.__r(id);
    } catch {
      // The bundler's loader keeps the error, and throws it where the module is imported.
    }
  }

  /** Nobody waits for what is fetched ahead, so it comes behind all else. */
  const takeInPieces = (steps: (() => void)[], isAhead = false) =>
    new Promise<void>((end) => {
      if (isAhead) lists.unshift({ steps, end });
      else lists.push({ steps, end });
      bell.postMessage(0);
    });
  const runInPieces = (root: number, isAhead?: boolean) =>
    takeInPieces(
      putInOrder(root).map((id) => () => run(id)),
      isAhead,
    );

  let isFetchedAhead = false;
  bundler.__fetchAhead = (load) => {
    isFetchedAhead = true;
    try {
      return load();
    } finally {
      isFetchedAhead = false;
    }
  };

  /** How many loads somebody waits for, and what goes on once there is none. */
  let awaited = 0;
  let paused: (() => void)[] = [];

  async function askForAll(load: LoadFiles, paths: string[]) {
    awaited += 1;
    try {
      // Asking for a file takes time too.
      const loads: Promise<void>[] = [];
      const askFor = (path: string) => {
        const isLoaded = load([path]);
        // Told below, once all have been asked for.
        isLoaded.catch(() => {});
        loads.push(isLoaded);
      };
      await takeInPieces(paths.map((path) => () => askFor(path)));
      await Promise.all(loads);
    } finally {
      awaited -= 1;
      if (awaited === 0) {
        for (const goOn of paused) goOn();
        paused = [];
      }
    }
  }

  async function askForFew(load: LoadFiles, paths: string[]) {
    const left = [...paths];
    const takeTurns = async () => {
      while (left.length > 0) {
        while (awaited > 0) await new Promise<void>((goOn) => paused.push(goOn));
        const path = left.shift();
        if (path) await load([path]);
      }
    };
    await Promise.all(Array.from({ length: FILES_AHEAD }, takeTurns));
  }

  /** Loads files as the bundler does, and has run what is imported by the time it is. */
  const inPieces = (load: LoadFiles): LoadFiles =>
    Object.assign(
      async (paths: string[]) => {
        const isAhead = isFetchedAhead;
        await (isAhead ? askForFew : askForAll)(load, paths);
        const root = moduleOfFiles.get(paths);
        if (root !== undefined) await runInPieces(root, isAhead);
      },
      {
        isReady: (paths: string[]) =>
          load.isReady?.(paths) === true && !waiting.has(moduleOfFiles.get(paths) ?? -1),
      },
    );

  // The bundler's last words in the first file: first what loads files, then the app.
  let before = Promise.resolve(bundler.__isFirstCodeHere);
  bundler.__start = (id) => {
    before = before
      .then(() => runInPieces(id))
      .then(() => {
        // Throws what went wrong on the way.
        bundler.__r(id);
      });
  };
  let loadFiles: LoadFiles | undefined;
  Object.defineProperty(bundler, '__loadBundleAsync', {
    get: () => loadFiles,
    set: (load: LoadFiles) => {
      loadFiles = inPieces(load);
    },
  });
})();
