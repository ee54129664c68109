/*
 * Checks that the build kind and the launch arguments lead to the right addresses, and that
 * settings are read in one place. The settings are worked out while their modules load, so each
 * check first sets the environment and then loads fresh copies through `build` or `readSettings`.
 * The last test loads nothing and searches the source text instead.
 */
import { globSync, readFileSync } from 'node:fs';
import type { cardVaultUrl, config } from './config';
import type * as environment from './environment';

/**
 * Jest moves `jest.mock` above the other statements and lets its factory use outside variables
 * only if their names begin with `mock`.
 */
const mockReadLaunchArguments = jest.fn();
jest.mock('@/platform/readLaunchArguments', () => ({
  readLaunchArguments: () => mockReadLaunchArguments(),
}));

type Build = {
  config: typeof config;
  cardVaultUrl: typeof cardVaultUrl;
  environment: typeof environment;
};

/**
 * The order matters: `environment.ts` reads the variable and the launch arguments as it loads, so
 * both must be in place before `require`. `isolateModules` gives each call its own module
 * registry; otherwise the first build's values would be reused.
 */
function build(appEnvironment: string, launchArguments: Record<string, unknown> = {}): Build {
  process.env.EXPO_PUBLIC_APP_ENV = appEnvironment;
  process.env.EXPO_PUBLIC_DEBUG_PASSWORD = 'tester-password';
  mockReadLaunchArguments.mockReturnValue(launchArguments);
  let loaded: Build | undefined;
  jest.isolateModules(() => {
    loaded = {
      ...require('./config'),
      environment: require('./environment'),
    };
  });
  // The callback has run by now, but the compiler can't tell, hence the cast.
  return loaded as Build;
}

// Deleted and not set to undefined, which `process.env` would turn into the text "undefined".
afterEach(() => {
  delete process.env.EXPO_PUBLIC_APP_ENV;
  delete process.env.EXPO_PUBLIC_DEBUG_PASSWORD;
});

test.each(['production', 'production-experiment'])(
  'a %s build can neither be pointed at another back end nor carry a tester’s password',
  (name) => {
    // The port is passed on purpose: a customer build has to ignore it.
    const { config, environment } = build(name, { wiremockPort: '8080' });
    expect(environment.isNonProdWithWiremockPort()).toBe(false);
    expect(config.MAPS_API_URL).toMatch(/^https:/);
    expect(config.DEBUG_PASSWORD).toBeUndefined();
  },
);

test('a development build with a stand-in asks it for places, content and the card vault', () => {
  const { config, cardVaultUrl } = build('development', { wiremockPort: '8080' });
  expect(config.MAPS_API_URL).toBe('http://localhost:8080/places');
  expect(config.CONTENTFUL_BASE_URL).toBe('http://localhost:8080/content');
  expect(cardVaultUrl('/card')).toBe('http://localhost:8080/vault/card');
});

// Only a whole host name `localhost` may go unencrypted. A dot or hyphen after it makes it another
// host, so those stay on `https`.
test.each([
  ['vault.vantu.example', 'https://vault.vantu.example/card'],
  ['localhost.vantu.example', 'https://localhost.vantu.example/card'],
  ['localhost-vault.example:80', 'https://localhost-vault.example:80/card'],
  ['localhost', 'http://localhost/card'],
])('card data for the host %s goes to %s', (host, url) => {
  expect(build('development').cardVaultUrl('/card', host)).toBe(url);
});

function readSettings(): Record<string, unknown> {
  let groups: object[] = [];
  jest.isolateModules(() => {
    groups = Object.values(require('./settings'));
  });
  return Object.assign({}, ...groups);
}

test('each setting is the variable of its name', () => {
  process.env.EXPO_PUBLIC_APP_ENV = 'staging';
  const names = Object.keys(readSettings());
  // The first reading is used for its names alone. Now each variable holds its own name, so a
  // setting that reads a wrong variable shows up in the second reading.
  for (const name of names) process.env[`EXPO_PUBLIC_${name}`] = name;
  expect(readSettings()).toEqual(Object.fromEntries(names.map((name) => [name, name])));
  for (const name of names) delete process.env[`EXPO_PUBLIC_${name}`];
});

test('no other file reads one, which a build for customers would then not ask for', () => {
  const files = globSync('{src,vantu-ui/src}/**/*.{ts,tsx}').filter(
    (file) => !file.includes('.test.') && !file.endsWith('core/settings/settings.ts'),
  );
  // `match` gives null for a file without a hit, hence the empty list. Pairing file and name lets
  // a failure show where the reading is.
  const readings = files.flatMap((file) =>
    (readFileSync(file, 'utf8').match(/EXPO_PUBLIC_\w*/g) ?? []).map((name) => [file, name]),
  );
  expect(readings.filter(([, name]) => name !== 'EXPO_PUBLIC_APP_ENV')).toEqual([]);
});
