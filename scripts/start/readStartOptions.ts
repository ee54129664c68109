import { parseArgs } from 'node:util';
import { isLaunchArgument, LAUNCH_ARGUMENTS } from '../support/launchArguments.ts';
import { UserError } from '../support/UserError.ts';
import { PHONE_PORT, type Phone } from './openOnPhone.ts';

const USAGE =
  'npm start -- [--port N] [--sandbox-port N] [--no-open | --android | --ios] [name=value …]';

/** What `npm start` was asked for; a `name=value` is a launch argument for the app. */
export function readStartOptions(args: string[]) {
  const { values, positionals } = parse(args);
  const port = readPort('--port', values.port);
  const sandboxPort = readPort('--sandbox-port', values['sandbox-port']);
  if (port === sandboxPort) throw new UserError('--port and --sandbox-port must differ.');
  const phone: Phone | undefined = values.android ? 'android' : values.ios ? 'ios' : undefined;
  if (phone && port !== PHONE_PORT) throw new UserError(`Phones need --port ${PHONE_PORT}.`);
  return {
    port,
    sandboxPort,
    phone,
    open: !values['no-open'] && !phone,
    launchArguments: Object.fromEntries(positionals.map(readLaunchArgument)),
  };
}

function parse(args: string[]) {
  try {
    return parseArgs({
      args,
      allowPositionals: true,
      options: {
        port: { type: 'string', default: '8081' },
        'sandbox-port': { type: 'string', default: '8090' },
        'no-open': { type: 'boolean', default: false },
        android: { type: 'boolean', default: false },
        ios: { type: 'boolean', default: false },
      },
    });
  } catch (error) {
    const [reason] = (error as Error).message.split('. ');
    throw new UserError(`${reason}. Usage: ${USAGE}`);
  }
}

function readPort(option: string, text: string) {
  const port = Number(text);
  if (Number.isInteger(port) && port > 0 && port < 65536) return port;
  throw new UserError(`${option} takes a port number from 1 to 65535, not "${text}".`);
}

function readLaunchArgument(text: string) {
  const [name = '', ...value] = text.split('=');
  if (!isLaunchArgument(name)) {
    throw new UserError(
      `Unknown launch argument "${name}". Known: ${LAUNCH_ARGUMENTS.join(', ')}.`,
    );
  }
  return [name, value.join('=') || 'true'];
}
