// Runs one of the project's TypeScript commands. This file alone must also work on an older
// Node.js with nothing installed yet: it installs what is missing and goes on with the Node.js
// the project brings along.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const onWindows = process.platform === 'win32';

const [command, ...options] = process.argv.slice(2);

if (!isInstalled()) install();

const node = join(root, 'node_modules', 'node', 'bin', onWindows ? 'node.exe' : 'node');
const child = spawn(
  node,
  [
    // The app's own modules don't say of which kind they are; its bundler doesn't ask.
    '--disable-warning=MODULE_TYPELESS_PACKAGE_JSON',
    join(root, 'scripts', `${command}.ts`),
    ...options,
  ],
  { cwd: root, stdio: 'inherit' },
);
// Ctrl-C reaches the command by itself; it ends in its own time and this process after it.
process.on('SIGINT', () => {});
process.on('SIGTERM', () => child.kill('SIGTERM'));
child.on('error', (error) => {
  console.error(`Can't start the project's own Node.js (${error.message}). Run: npm install`);
  process.exitCode = 1;
});
child.on('exit', (code) => {
  process.exitCode = code ?? 1;
});

/** Compares what the lock file asks for with npm's own record of what it installed. */
function isInstalled() {
  const installed = readPackages('node_modules/.package-lock.json');
  return Object.entries(readPackages('package-lock.json')).every(
    ([path, { version, optional }]) =>
      path === '' || optional || installed[path]?.version === version,
  );
}

function readPackages(lockFile) {
  const path = join(root, lockFile);
  return existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')).packages : {};
}

function install() {
  console.log('Installing packages …');
  const action = existsSync(join(root, 'node_modules')) ? 'install' : 'ci';
  const { status } = spawnSync('npm', [action, '--no-fund', '--no-audit', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: onWindows,
  });
  if (status !== 0) {
    console.error('The packages could not be installed.');
    process.exit(1);
  }
}
