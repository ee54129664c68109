import {
  addresses,
  type forTesters,
  hosts,
  names,
  neededInBrowsers,
  neededOnPhones,
  optional,
  pages,
} from '../../src/core/settings/settings.ts';
import { UserError } from './UserError.ts';

const ENVIRONMENTS = ['production', 'production-experiment', 'staging', 'development'];

const PREFIX = 'EXPO_PUBLIC_';

type Rule = { isRight: (value: string) => boolean; says: string };

const HOST = /^[\w-]+(\.[\w-]+)+$/;
const isAddress = (value: string) => URL.canParse(value) && value.startsWith('https://');
const listOf = (isRight: Rule['isRight']) => (value: string) =>
  value.split(',').every((part) => isRight(part.trim()));

const ADDRESS: Rule = { isRight: isAddress, says: 'is a whole address with "https://"' };
const ONE_HOST: Rule = {
  isRight: (value) => HOST.test(value),
  says: 'is a host alone, such as "link.tamlo.com"',
};
const SWITCH: Rule = {
  isRight: (value) => ['true', 'false'].includes(value),
  says: 'is "true" or "false"',
};
const only = (expected: string): Rule => ({
  isRight: (value) => value === expected,
  says: `has to be "${expected}" for customers`,
});

const rulesFor = (group: object, rule: Rule) =>
  Object.fromEntries(Object.keys(group).map((name) => [name, rule]));

/** Whatever else is given counts as right. */
const RULES: Record<string, Rule> = {
  ...rulesFor({ ...addresses, ...pages }, ADDRESS),
  ...rulesFor(hosts, ONE_HOST),
  CARD_SWITHCER_KNOT_ENVIRONMENT: only('production'),
  CARD_VAULT_ID: {
    isRight: (value) => /^tnt\w{8}$/.test(value),
    says: 'is "tnt" and eight characters',
  },
  CARD_VAULT_ENVIRONMENT: only('live'),
  DATADOG_SITE: ONE_HOST,
  VGS_HALDEN_HOST_NAME: ONE_HOST,
  CREDIT_CARD_CHAT_ENV: {
    isRight: (value) => ['production', 'staging', 'qa'].includes(value),
    says: 'is "production", "staging" or "qa"',
  },
  PARTNER_HOSTS: {
    isRight: listOf((host) => HOST.test(host)),
    says: 'holds hosts, with commas between them',
  },
  HOST_PAGE_ORIGIN: {
    isRight: listOf((site) => isAddress(site) && new URL(site).origin === site),
    says: 'holds sites such as "https://www.grovane.com", with commas between them',
  },
  CRYPTO_ENABLED: SWITCH,
  CREDIT_CARD_AUTO_ENROLL_CREDIT_SCORE: SWITCH,
  SLIM_WEB: SWITCH,
};

/** Customers' builds leave them out, so there they do no harm. */
const forTestersAlone: Record<keyof typeof forTesters, true> = {
  DEBUG_USER_EMAIL: true,
  DEBUG_PASSWORD: true,
  TEST_DATA_API_URL: true,
};
const OF_THE_BUNDLER = ['FOLDER', 'PROJECT_ROOT', 'USE_RN_FETCH'];

const KNOWN = [
  'APP_ENV',
  ...[addresses, pages, hosts, names, neededOnPhones, neededInBrowsers, optional].flatMap((group) =>
    Object.keys(group),
  ),
  ...Object.keys(forTestersAlone),
  ...OF_THE_BUNDLER,
];

/** A build that doesn't say for whom it is goes to customers. */
function isForCustomers() {
  const environment = process.env.EXPO_PUBLIC_APP_ENV || 'production';
  if (ENVIRONMENTS.includes(environment)) return environment.startsWith('production');
  throw new UserError(
    `EXPO_PUBLIC_APP_ENV is "${environment}". Known: ${ENVIRONMENTS.join(', ')}.`,
  );
}

/** Stops a build for customers that would lead them to made-up addresses, or their cards to a test vault. */
export function requireSettings(platform: string | undefined) {
  if (!isForCustomers()) return;
  const ofPlatform = platform === 'web' ? neededInBrowsers : neededOnPhones;
  const ofOthers = platform === 'web' ? neededOnPhones : neededInBrowsers;
  const needed = Object.keys({ ...addresses, ...pages, ...hosts, ...names, ...ofPlatform });
  const chosen = Object.keys(RULES).filter((name) => !(name in ofOthers || needed.includes(name)));

  const faults = [...needed, ...chosen].flatMap((name) => {
    const variable = PREFIX + name;
    const value = process.env[variable] ?? '';
    if (!value.trim()) return needed.includes(name) ? `${variable} is missing` : [];
    // A file with Windows' line ends gives each of its values one, and addresses go on behind it.
    if (value !== value.trim()) return `${variable} begins or ends with white space`;
    if (/\.example\b/.test(value)) return `${variable} is made up: ${value}`;
    const rule = RULES[name];
    return !rule || rule.isRight(value) ? [] : `${variable} ${rule.says}, not "${value}"`;
  });
  // Under a misspelt name, what was set would do nothing, and nobody would notice.
  const unknown = Object.keys(process.env).filter(
    (name) => name.startsWith(PREFIX) && !KNOWN.includes(name.slice(PREFIX.length)),
  );
  faults.push(...unknown.map((name) => `${name} is no setting`));
  if (faults.length === 0) return;
  throw new UserError(
    `This can't be built for customers. src/core/settings/settings.ts explains each setting.\n  ${faults.join('\n  ')}`,
  );
}
