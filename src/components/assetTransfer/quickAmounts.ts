import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export type AssetAmount = {
  /** Dollars; 0 for all that the customer has. */
  value: number;
  label: string;
};

const inDollars = (value: number): AssetAmount => ({
  value,
  label: templateTs1('dollarValueLabel', { amount: String(value) }),
});

export const getBuyAmountOptions = (): AssetAmount[] => [1, 10, 50].map(inDollars);

/** A share of what the customer has, as a round amount. */
function getButtonOption(value: number, share: number): number {
  const amount = value * share;
  return value >= 50 ? Math.round(amount / 5) * 5 : Math.round(amount);
}

/** @param positionValue What the customer has is worth so many dollars. */
export const getSellAmountOptions = (positionValue = 0): AssetAmount[] => [
  ...(positionValue >= 4 ? [inDollars(getButtonOption(positionValue, 0.25))] : []),
  ...(positionValue >= 2 ? [inDollars(getButtonOption(positionValue, 0.5))] : []),
  { value: 0, label: templateTs1('allValueLabel') },
];
