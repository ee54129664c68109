import { demoCustomers } from '../sandbox/customers/demoCustomers.ts';
import { openOnPhone } from './start/openOnPhone.ts';
import { openPhoneWindow } from './start/openPhoneWindow.ts';
import { readStartOptions } from './start/readStartOptions.ts';
import { requireDevelopmentBuild } from './start/requireDevelopmentBuild.ts';
import { requireFreePort } from './start/requireFreePort.ts';
import { startServer } from './start/startServer.ts';
import { appAddress } from './support/appAddress.ts';
import { findChromium } from './support/chromium.ts';
import { makeRun } from './support/run.ts';
import { runCommand } from './support/runCommand.ts';
import { stopOnRequest } from './support/stopOnRequest.ts';
import { UserError } from './support/UserError.ts';

const hasScreen =
  process.platform !== 'linux' || Boolean(process.env.DISPLAY || process.env.WAYLAND_DISPLAY);

await runCommand(async () => {
  const { port, sandboxPort, phone, open, ...options } = readStartOptions(process.argv.slice(2));
  const launchArguments = { wiremockPort: `${sandboxPort}`, ...options.launchArguments };
  requireDevelopmentBuild();
  await requireFreePort(port, '--port');
  await requireFreePort(sandboxPort, '--sandbox-port');
  const browser = open && hasScreen && !process.env.CI ? findChromium() : undefined;

  const stop = stopOnRequest();
  const servers = [
    startServer(
      {
        name: 'The stand-in back end',
        address: `http://localhost:${sandboxPort}`,
        command: process.execPath,
        args: ['--watch', 'sandbox/main.ts', '--port', `${sandboxPort}`],
        isQuiet: true,
      },
      stop.signal,
    ),
    startServer(
      {
        name: "The app's development server",
        address: `http://localhost:${port}`,
        command: 'expo',
        // Its own `--offline` would have it listen on every network the machine is in.
        args: ['start', '--localhost', '--port', `${port}`],
        env: { EXPO_OFFLINE: '1' },
      },
      stop.signal,
    ),
  ];
  try {
    await Promise.all(servers.map((server) => server.ready));
    const address = appAddress(`http://localhost:${port}`, launchArguments);
    process.stdout.write(welcome(address, `http://localhost:${sandboxPort}/sandbox`));
    if (browser) openPhoneWindow(browser, address, stop.signal);
    const ended = servers.map((server) => server.ended);
    if (phone) {
      const run = makeRun((text) => process.stdout.write(text), stop.signal);
      const opened = openOnPhone(phone, run, launchArguments).catch(({ message }: Error) => {
        if (!stop.signal.aborted) throw new UserError(`The phone can't open the app: ${message}`);
      });
      await Promise.race([...ended, opened]);
    }
    await Promise.race(ended);
  } finally {
    stop.abort();
  }
});

function welcome(address: string, guide: string) {
  const customers = demoCustomers.map(
    ({ phone, code, passcode, firstName, who }) =>
      `  ${phone}  ${code}  ${(passcode || '–').padEnd(8)}  ${firstName}: ${who}\n`,
  );
  return `
Open the app:  ${address}

Sign in as
  phone       code    passcode
${customers.join('')}
Links sent by e-mail, and what else to type:  ${guide}

Ctrl-C ends everything.
`;
}
