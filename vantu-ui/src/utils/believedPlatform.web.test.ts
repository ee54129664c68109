/**
 * Tests which platform the web module settles on for a given address, storage and build. The
 * module decides once, as it loads, so `open` prepares `window` first and then requires a new
 * copy. Calls that share a storage act as one tab moving between addresses.
 */
const browser = globalThis as unknown as { window: Record<string, unknown> };

/** Loads the page anew at an address. */
function open(search: string, sessionStorage: unknown): string {
  Object.assign(browser.window, { location: { search }, sessionStorage });
  let platform = '';
  // Without its own registry, `require` would return the copy loaded earlier, with the old answer.
  jest.isolateModules(() => {
    platform = require('./believedPlatform.web').believedPlatform;
  });
  return platform;
}

function makeStorage() {
  const items = new Map<string, string>();
  return {
    getItem: (key: string) => items.get(key) ?? null,
    setItem: (key: string, value: string) => items.set(key, value),
  };
}

const blockedStorage = {
  getItem: () => {
    throw new Error('blocked');
  },
  setItem: () => {
    throw new Error('blocked');
  },
};

afterEach(() => {
  // Left set, a customer build's name would turn later tests into `web`.
  delete process.env.EXPO_PUBLIC_APP_ENV;
});

test('takes itself for an Android phone, or for what the address says, also after a change of address', () => {
  const storage = makeStorage();
  expect(open('', storage)).toBe('android');
  expect(open('?platform=ios', storage)).toBe('ios');
  expect(open('?other=1', storage)).toBe('ios');
  // An unknown name is ignored, and the `ios` remembered two steps earlier still holds.
  expect(open('?platform=toaster', storage)).toBe('ios');
});

test('works where the browser blocks storage', () => {
  expect(open('?platform=web', blockedStorage)).toBe('web');
  expect(open('', blockedStorage)).toBe('android');
});

test.each(['production', 'production-experiment', 'live'])(
  'is a web page in a %s build, whatever the address says',
  (environment) => {
    process.env.EXPO_PUBLIC_APP_ENV = environment;
    expect(open('?platform=ios', makeStorage())).toBe('web');
  },
);
