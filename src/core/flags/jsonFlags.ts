import { useLDFlag } from './useLDFlag';

type JsonFlagValues = {
  /** Beginnings of task keys, in the order in which the tasks show. */
  'balance-task-carousel-order-flag': { order?: string[] };
  'common-email-domain-name-typos': string[];
  'common-email-domain-names': string[];
  /** Per cent of the sessions that are monitored; zero leaves the rate of the last start. */
  'datadog-rum-session-sample-rate': number;
  'financial-devices-enablements': string[];
  'reduced-motion-enabled': { animations: string; memoryBytes: number };
  /** Dates are yyyy-MM-dd. */
  'referral-program-2023-v1': { status: string; start_date?: string; end_date?: string };
  /** Dollars. */
  'tamlo-config': { tamlo: { welcomeBonusGrovaneEcomm: { cashBack: number; minSpend: number } } };
  /** Codes of the states in which crypto may be offered. */
  'valid-crypto-jurisdictions': { valid_jurisdictions: string[] };
};

export type JsonFlagKey = keyof JsonFlagValues;

/** Offers that depend on law or on a running campaign are not made until the service confirms them. */
export const JSON_FLAGS: { [Key in JsonFlagKey]: { defaultValue: JsonFlagValues[Key] } } = {
  'balance-task-carousel-order-flag': { defaultValue: {} },
  'common-email-domain-name-typos': { defaultValue: [] },
  'common-email-domain-names': { defaultValue: [] },
  'datadog-rum-session-sample-rate': { defaultValue: 0 },
  'financial-devices-enablements': { defaultValue: ['ALL'] },
  'reduced-motion-enabled': { defaultValue: { animations: 'variation_off', memoryBytes: 0 } },
  'referral-program-2023-v1': { defaultValue: { status: 'Inactive' } },
  'tamlo-config': {
    defaultValue: { tamlo: { welcomeBonusGrovaneEcomm: { cashBack: 10, minSpend: 50 } } },
  },
  'valid-crypto-jurisdictions': { defaultValue: { valid_jurisdictions: [] } },
};

export const useJsonFlag = <Key extends JsonFlagKey>(key: Key) =>
  useLDFlag(key, JSON_FLAGS[key].defaultValue);
