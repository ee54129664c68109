import type { Pocket } from './pockets.ts';

/** Percent a year. Without Cash plus, what is saved of each paycheck earns more than other savings. */
export const RATES = { plus: 3, savings: 1, paySavings: 2 };

/** Of pockets that earn interest. They keep the best rate; which one they get is decided anew each time. */
export const INTEREST = { interest_rate: RATES.plus, interest_rate_cap: '2500.00' };

/** The pocket with the rate that its owner gets. */
export function atRate<P extends Pick<Pocket, 'type' | 'interest_rate'>>(
  pocket: P,
  hasPlus: boolean,
): P {
  if (pocket.interest_rate === undefined || hasPlus) return pocket;
  const interest_rate = pocket.type === 'PayAutosave' ? RATES.paySavings : RATES.savings;
  return { ...pocket, interest_rate };
}
