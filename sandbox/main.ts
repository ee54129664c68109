import { parseArgs } from 'node:util';
import { demoCustomers } from './customers/demoCustomers.ts';
import { BANK_ZONE } from './framework/bankTime.ts';

process.env.TZ = BANK_ZONE;

// The app's constants are modules in a package that doesn't say so, which Node remarks on.
process.removeAllListeners('warning');
process.on('warning', (warning) => {
  if (!('code' in warning && warning.code === 'MODULE_TYPELESS_PACKAGE_JSON'))
    console.warn(warning);
});

function readOptions() {
  const { values } = parseArgs({
    options: { port: { type: 'string', default: '8787' }, static: { type: 'string' } },
  });
  const port = Number(values.port);
  if (!Number.isInteger(port) || port < 0 || port > 65535) {
    throw new Error(`--port takes a number from 0 to 65535, not "${values.port}".`);
  }
  return { port, staticDir: values.static };
}

try {
  const options = readOptions();
  const { startSandbox } = await import('./server.ts');
  const { port } = await startSandbox(options);
  console.log(`Stand-in back end on http://localhost:${port}`);
  console.table(demoCustomers);
} catch (error) {
  const isTaken = error instanceof Error && 'code' in error && error.code === 'EADDRINUSE';
  const message = error instanceof Error ? error.message : String(error);
  console.error(isTaken ? 'That port is taken; choose another with --port.' : message);
  process.exit(1);
}
