// A browser runs all the modules that a file brings in one go: on a slow phone that is a second in which
// nothing can be pressed or scrolled. Here they run in pieces, in the order in which they would have run
// anyway. This is a script, not a module: the bundler puts it before all modules, right after its loader.
(() => {
  if (process.env.EXPO_OS !== 'web' || __DEV__ || typeof document === 'undefined') return;

  /** What a phone four times slower still does within 50 ms. */
  const PIECE_MS = 8;

  type Imports = Record<string, number> & { paths?: Record<string, unknown> };
  type LoadFiles = ((paths: string[]) => Promise<void>) & { isReady?: unknown };
  const bundler = globalThis as unknown as {
    __d: (factory: unknown, id: number, imports: Imports) => void;
    __r: (id: number) => unknown;
    __loadBundleAsync: LoadFiles;
    __start: (id: number) => void;
  };

  /** What each module imports, until it has run. */
  const waiting = new Map<number, Imports>();
  const modulesOfFile = new Map<string, number[]>();

  const define = bundler.__d;
  bundler.__d = (factory, id, imports) => {
    define(factory, id, imports);
    waiting.set(id, imports);
    const file = (document.currentScript as HTMLScriptElement).src;
    const modules = modulesOfFile.get(file);
    if (modules) modules.push(id);
    else modulesOfFile.set(file, [id]);
  };

  const importsOf = (id: number) => {
    const { paths, ...imports } = waiting.get(id) ?? {};
    return Object.values(imports).filter((other) => waiting.has(other) && !paths?.[other]);
  };

  /**
   * The modules with what they import before them. Of those that import each other in a circle only the
   * first that is reached is named: as ever, it must have begun when the others run.
   */
  function putInOrder(roots: number[]): number[] {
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
    for (const id of roots) if (!places.has(id)) visit(id);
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

  const takeInPieces = (steps: (() => void)[]) =>
    new Promise<void>((end) => {
      lists.push({ steps, end });
      bell.postMessage(0);
    });
  const runInPieces = (roots: number[]) =>
    takeInPieces(putInOrder(roots).map((id) => () => run(id)));

  /** Loads files as the bundler does, and has run what they bring by the time it is imported. */
  const inPieces = (load: LoadFiles): LoadFiles =>
    Object.assign(
      async (paths: string[]) => {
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
        const files = paths.map((path) => new URL(path, document.baseURI).href);
        const modules = files.flatMap((file) => modulesOfFile.get(file) ?? []);
        const imported = new Set(modules.flatMap(importsOf));
        await runInPieces([...modules.filter((id) => !imported.has(id)), ...modules]);
      },
      { isReady: load.isReady },
    );

  // The bundler's last words in the first file: first what loads files, then the app.
  let before = Promise.resolve();
  bundler.__start = (id) => {
    before = before
      .then(() => runInPieces([id]))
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
