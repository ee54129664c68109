import type { DiscoverMoreItem, DiscoverMoreName } from './rows';

export type CustomerSituation = {
  isBankingActive: boolean;
  hasCreditBuilder: boolean;
  hasCreditInsights: boolean;
  hasLoans: boolean;
  /** Opened checking because of a credit builder campaign. */
  cameForCreditBuilder: boolean;
  isPlusUser: boolean;
  hasPurchasePower: boolean;
  hasCreditCardOffer: boolean;
};

/** The most wanted first; offers made to this customer alone come before all others. */
export const prioritizeItems = (customer: CustomerSituation): DiscoverMoreName[] => [
  ...(customer.hasCreditCardOffer ? (['CreditCard'] as const) : []),
  ...(customer.hasPurchasePower ? (['PayLaterPurchasePower'] as const) : []),
  'GRVFivePercent',
  ...nextProducts(customer),
];

/** What the customer is likely to want next, by what they hold. */
function nextProducts(customer: CustomerSituation): DiscoverMoreName[] {
  const { isBankingActive, hasCreditBuilder, hasCreditInsights, hasLoans } = customer;
  const choose = (
    forCampaign: DiscoverMoreName[],
    forPlus: DiscoverMoreName[],
    others: DiscoverMoreName[],
  ) => {
    if (customer.cameForCreditBuilder) return forCampaign;
    return customer.isPlusUser ? forPlus : others;
  };
  if (!isBankingActive) {
    return hasCreditInsights ? ['CreditBuilder', 'VantuCashPlus'] : ['VantuCash', 'CreditScore'];
  }
  if (hasCreditBuilder && hasCreditInsights) return ['VantuCashPlus', 'GlobalTransfer'];
  if (hasLoans && hasCreditInsights) {
    return choose(
      ['CreditBuilder', 'VantuCashPlus', 'GlobalTransfer'],
      ['CreditBuilder', 'GlobalTransfer'],
      ['VantuCashPlus', 'CreditBuilder', 'GlobalTransfer'],
    );
  }
  if (hasLoans) {
    return choose(
      ['CreditBuilder', 'VantuCashPlus', 'CreditScore', 'GlobalTransfer'],
      ['CreditScore', 'GlobalTransfer', 'CreditBuilder'],
      ['VantuCashPlus', 'CreditScore', 'GlobalTransfer', 'CreditBuilder'],
    );
  }
  if (hasCreditInsights) return ['VantuCashPlus', 'CreditBuilder', 'GlobalTransfer'];
  return choose(
    ['CreditBuilder', 'VantuCashPlus', 'CreditScore', 'GlobalTransfer'],
    ['CreditBuilder', 'CreditScore', 'GlobalTransfer'],
    ['VantuCashPlus', 'CreditScore', 'CreditBuilder', 'GlobalTransfer'],
  );
}

/** Wanted items first, in the order of the wishes; all others by their default order. */
export function orderItems<Item extends Pick<DiscoverMoreItem, 'name' | 'defaultOrder'>>(
  items: Item[],
  wanted: DiscoverMoreName[],
): Item[] {
  const placeOf = ({ name }: Item) => {
    const place = wanted.indexOf(name);
    return place < 0 ? wanted.length : place;
  };
  return [...items].sort((one, other) => {
    const byWish = placeOf(one) - placeOf(other);
    if (byWish !== 0 || wanted.includes(one.name)) return byWish;
    return one.defaultOrder - other.defaultOrder;
  });
}
