import { readdir, stat } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import { SCRIPT_FOLDER } from './builtScripts.ts';
import type { BundlersOptions, MinifyWork } from './minifyWorker.ts';

/**
 * Makes the built scripts small. The bundler would do it twice, the second time one module after the other while all
 * other cores wait. Here each core gets its share of the files.
 */
export async function minifyScripts(build: string) {
  const folder = join(build, SCRIPT_FOLDER);
  const names = (await readdir(folder)).filter((name) => name.endsWith('.js'));
  const scripts = await Promise.all(
    names.map(async (name) => ({
      path: join(folder, name),
      size: (await stat(join(folder, name))).size,
    })),
  );
  scripts.sort((one, other) => other.size - one.size);

  const { transformer } = createRequire(import.meta.url)('../../metro.config.js');
  const { compress, output }: BundlersOptions = transformer.minifierConfig;
  const hands = availableParallelism();
  await Promise.all(
    Array.from({ length: hands }, (_, hand) => {
      const own = scripts.filter((_, index) => index % hands === hand);
      return minify({ paths: own.map(({ path }) => path), options: { compress, output } });
    }),
  );
}

const minify = (workerData: MinifyWork) =>
  new Promise<void>((resolve, reject) => {
    new Worker(new URL('minifyWorker.ts', import.meta.url), { workerData })
      .on('error', reject)
      .on('exit', () => resolve());
  });
