import { readdir, stat } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';

const FOLDER = '_expo/static/js/web';

/**
 * Makes the built scripts small. The bundler would do it twice, the second time one module after the other while all
 * other cores wait. Here each core gets its share of the files.
 */
export async function minifyScripts(build: string) {
  const folder = join(build, FOLDER);
  const names = (await readdir(folder)).filter((name) => name.endsWith('.js'));
  const scripts = await Promise.all(
    names.map(async (name) => ({
      path: join(folder, name),
      size: (await stat(join(folder, name))).size,
    })),
  );
  scripts.sort((one, other) => other.size - one.size);

  const hands = availableParallelism();
  await Promise.all(
    Array.from({ length: hands }, (_, hand) =>
      minify(scripts.filter((_, index) => index % hands === hand).map(({ path }) => path)),
    ),
  );
}

const minify = (paths: string[]) =>
  new Promise<void>((resolve, reject) => {
    new Worker(new URL('minifyWorker.ts', import.meta.url), { workerData: paths })
      .on('error', reject)
      .on('exit', () => resolve());
  });
