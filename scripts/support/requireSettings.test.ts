import { customersSettings } from '../../e2e/customers/settings.ts';
import { requireSettings } from './requireSettings.ts';

const environment = process.env;
afterEach(() => {
  process.env = environment;
});

test.each([
  [{}, 'web', undefined],
  [{ EXPO_PUBLIC_APP_ENV: '' }, 'android', undefined],
  [{ EXPO_PUBLIC_SUPPORT_PHONE: '' }, 'web', 'EXPO_PUBLIC_SUPPORT_PHONE'],
  [{ EXPO_PUBLIC_WEB_URL: 'https://web.vantu.example/x' }, 'ios', 'EXPO_PUBLIC_WEB_URL'],
  [{ EXPO_PUBLIC_CARD_VAULT_ID: '' }, 'web', 'EXPO_PUBLIC_CARD_VAULT_ID'],
  [{ EXPO_PUBLIC_CARD_VAULT_ID: '' }, 'android', undefined],
  [{ EXPO_PUBLIC_APP_ENV: 'staging', EXPO_PUBLIC_WEB_URL: '' }, 'web', undefined],
  [{ EXPO_PUBLIC_APP_ENV: 'prod' }, 'web', 'EXPO_PUBLIC_APP_ENV'],
])('with %j for %s, a build is stopped by: %s', (changed, platform, missing) => {
  process.env = { ...environment, ...customersSettings, ...changed };
  const check = () => requireSettings(platform);
  if (missing) expect(check).toThrow(missing);
  else expect(check).not.toThrow();
});
