import { UserError } from '../support/UserError.ts';
import { readStartOptions } from './readStartOptions.ts';

test('passes launch arguments on to the app, a bare name as a switch', () => {
  const { launchArguments } = readStartOptions(['platform=web', 'isE2ETest', 'utm_source=a=b']);
  expect(launchArguments).toEqual({ platform: 'web', isE2ETest: 'true', utm_source: 'a=b' });
});

test.each([
  ['an unknown option', ['--prot', '8081'], /Unknown option '--prot'/],
  ['a port that is none', ['--port', '80a'], /not "80a"/],
  ['one port for both servers', ['--port', '8090'], /must differ/],
  ['an unknown launch argument', ['platfrom=web'], /Unknown launch argument "platfrom"/],
])('refuses %s in one line', (_, args, message) => {
  expect(() => readStartOptions(args)).toThrow(UserError);
  expect(() => readStartOptions(args)).toThrow(message);
  expect(() => readStartOptions(args)).not.toThrow(/\n/);
});
