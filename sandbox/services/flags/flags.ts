import type { BooleanFlagKey } from '@/core/flags/booleanFlags';
import type { JSON_FLAGS } from '@/core/flags/jsonFlags';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { perState } from '../../framework/perState.ts';
import { type Call, openReport } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

type JsonFlagValues = {
  [Key in keyof typeof JSON_FLAGS]: (typeof JSON_FLAGS)[Key]['defaultValue'];
};

export type FlagValues = Record<string, unknown>;

/**
 * Whatever is a letter or two off one of these counts as a typo, so that only names without real neighbours
 * stand here. Beside gmail.com there are mail.com, ymail.com and email.com: its typos are listed one by one.
 */
const emailProviders = [
  'yahoo.com',
  'yahoo.com.mx',
  'yahoo.es',
  'outlook.com',
  'outlook.es',
  'hotmail.com',
  'hotmail.es',
  'icloud.com',
  'googlemail.com',
  'rocketmail.com',
  'protonmail.com',
  'fastmail.com',
  'tutanota.com',
  'comcast.net',
  'verizon.net',
  'sbcglobal.net',
  'bellsouth.net',
  'earthlink.net',
  'optonline.net',
  'centurylink.net',
  'windstream.net',
];
const emailProviderTypos = [
  'gmail.con',
  'gmail.cm',
  'gmail.co',
  'gmail.comm',
  'gmial.com',
  'gamil.com',
  'gmai.com',
  'gmal.com',
  'gmil.com',
  'gmaill.com',
  'gmaul.com',
  'gnail.com',
  'gmsil.com',
  'ggmail.com',
];

/** Only what the app can't know by itself; every other flag keeps the app's default. */
const served: Partial<JsonFlagValues> &
  Partial<Record<BooleanFlagKey | 'onboarding-front-door-v2', boolean>> = {
  'common-email-domain-names': emailProviders,
  'common-email-domain-name-typos': emailProviderTypos,
  // Newcomers choose a product first, which then signs them up itself.
  'onboarding-fe-front-door-enabled': true,
  'onboarding-front-door-v2': true,
  'referral-program-2023-v1': { status: 'Active' },
  'valid-crypto-jurisdictions': { valid_jurisdictions: ['AR', 'CA', 'FL', 'GA', 'IL', 'TX'] },
};

export const flagsOf = perState((): FlagValues => ({ ...served }));

/** In the form that LaunchDarkly's clients take; a flag's version orders news that nobody sends here. */
const answer = ({ state }: Call) =>
  Object.fromEntries(
    Object.entries(flagsOf(state)).map(([key, value]) => [key, { value, version: 1 }]),
  );

export const flags: Service = {
  at: STAND_IN_PATHS.FLAGS,
  routes: [
    // Phones and browsers.
    openReport('/msdk/evalx/context', answer),
    openReport('/sdk/evalx/:key/context', answer),
  ],
};
