import { roundedDifferenceInDays } from '@/core/dates/dateArithmetic';
import { baseLogger } from '@/core/logger/baseLogger';
import { BOOLEAN_ASYNC_STORAGE_TRUE } from '@/core/storage/asyncStorage';
import { DAY_IN_MS } from '@/core/time/timeConstants';

const logger = baseLogger.extend('NBATiles');

/** From when uses count whose time wasn't noted. */
const FIRST_NOTED = new Date('2024-06-04');
const INACTIVE_DAYS = 32;

/** Whether someone who did a thing before has left it alone for so long that a card may remind them. */
export function isTimeToShowTile({
  timestamp,
  fallbackBaseDate = FIRST_NOTED,
  inactivityDays = INACTIVE_DAYS,
}: {
  /** When they last did it, in milliseconds; "true" where only that they did is known. */
  timestamp: string | undefined;
  fallbackBaseDate?: Date;
  inactivityDays?: number;
}): boolean {
  if (!timestamp) return false;
  const lastUse =
    timestamp === BOOLEAN_ASYNC_STORAGE_TRUE ? fallbackBaseDate.getTime() : Number(timestamp);
  if (Number.isNaN(lastUse)) {
    logger.error("Couldn't parse the timestamp of the last event", { timestamp });
    return true;
  }
  return Date.now() - lastUse >= inactivityDays * DAY_IN_MS;
}

/** Days that an experiment lasts, which tries what words bring customers to a product. */
export const DD_VALUE_PROP_EXP_DURATION = 30;

export const EXPERIMENT_CARD_IDS = {
  DD_VALUE_PROP_EXP_PLUS: 'plus-start',
  DD_VALUE_PROP_EXP_CREDIT_BUILDER: 'credit-builder',
  TAMLO_CREDIT_BUILDER: 'tamlo-credit-builder',
  TAMLO_GAS_REWARDS: 'tamlo-gas-rewards',
  VANTU_CASH_CLAIM_YOUR_CARD: 'vantu-cash-claim-your-card',
} as const;

/** The plain card is what the others are compared with. */
export const isVariantValuePropCard = (id: string): boolean =>
  id !== EXPERIMENT_CARD_IDS.DD_VALUE_PROP_EXP_PLUS;

/** The day of the experiment that ends then, from 0; without an end it is over. */
export const getValuePropExpNumDays = (end?: Date): number =>
  end
    ? DD_VALUE_PROP_EXP_DURATION - roundedDifferenceInDays(end, Date.now())
    : DD_VALUE_PROP_EXP_DURATION + 1;
