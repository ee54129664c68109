import type { BooleanFlagKey } from '@/core/flags/booleanFlags';
import type { JSON_FLAGS } from '@/core/flags/jsonFlags';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { perState } from '../../framework/perState.ts';
import { openGet } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

type JsonFlagValues = {
  [Key in keyof typeof JSON_FLAGS]: (typeof JSON_FLAGS)[Key]['defaultValue'];
};

export type FlagValues = Record<string, unknown>;

/** Only what the app can't know by itself; every other flag keeps the app's default. */
const served: Partial<JsonFlagValues> &
  Partial<Record<BooleanFlagKey | 'onboarding-front-door-v2', boolean>> = {
  'common-email-domain-names': ['gmail.com', 'yahoo.com', 'outlook.com', 'icloud.com'],
  'common-email-domain-name-typos': ['gmial.com', 'gmail.con', 'yaho.com', 'outlok.com'],
  // Newcomers choose a product first, which then signs them up itself.
  'onboarding-fe-front-door-enabled': true,
  'onboarding-front-door-v2': true,
  'referral-program-2023-v1': { status: 'Active' },
  'valid-crypto-jurisdictions': { valid_jurisdictions: ['AR', 'CA', 'FL', 'GA', 'IL', 'TX'] },
};

export const flagsOf = perState((): FlagValues => ({ ...served }));

export const flags: Service = {
  at: STAND_IN_PATHS.FLAGS,
  routes: [openGet<FlagValues>('/flags', ({ state }) => flagsOf(state))],
};
