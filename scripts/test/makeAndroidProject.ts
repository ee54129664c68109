import { cp, mkdtemp, rm, symlink } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import type { Run } from '../support/run.ts';

const LEFT_OUT = ['.git', '.expo', 'android', 'build', 'dist', 'ios', 'node_modules'].map((name) =>
  resolve(name),
);

/** Writes the native Android project in a copy, since a developer's own may lie in `android/`. */
export async function makeAndroidProject(run: Run) {
  const copy = await mkdtemp(join(tmpdir(), 'tamlo-android-'));
  try {
    await cp(resolve(), copy, { recursive: true, filter: (path) => !LEFT_OUT.includes(path) });
    await symlink(resolve('node_modules'), join(copy, 'node_modules'), 'junction');
    await run('expo', ['prebuild', '--platform', 'android', '--no-install'], { cwd: copy });
  } finally {
    await rm(copy, { recursive: true, force: true });
  }
}
