import type { BankingPocket, BankingPocketsReply } from '@/modules/banking/endpoints/pocketTypes';
import type { Customer } from '../../customers/Customer.ts';
import { toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { get } from '../../framework/route.ts';

export type Pocket = Omit<BankingPocket, 'balance' | 'available_balance'> & {
  balanceCents: number;
  /** Set aside for payments that aren't settled yet. */
  heldCents: number;
};

const hasChecking = (customer: Customer) => 'vantu_banking' in customer.enrollments.peek();

/** The customer's pockets, opened with the checking account. */
export function pocketsOf(customer: Customer): Pocket[] {
  return hasChecking(customer) ? openedPocketsOf(customer) : [];
}

export const pocketOf = (customer: Customer, pocketId: string) =>
  pocketsOf(customer).find(({ pocket_id }) => pocket_id === pocketId);

const openedPocketsOf = perCustomer((customer): Pocket[] => {
  const spending = openPocket(customer, {
    name: 'Debit',
    type: 'Spending',
    is_default: true,
    balanceCents: 1_284_37,
    heldCents: 42_18,
    active_features: ['transfer_in', 'transfer_out', 'ach_in', 'ach_out'],
    overdraft_enabled: false,
    deminimis_amt: 100,
  });
  const saving = openPocket(customer, {
    name: 'Savings',
    type: 'Saving',
    is_default: true,
    balanceCents: 3_250_00,
    interest_rate: 3,
    interest_rate_cap: 2500,
    split_interest_rate: 1,
    card_auto_save_enabled: true,
  });
  const holiday = openPocket(customer, {
    name: 'Holiday',
    type: 'Saving',
    balanceCents: 640_50,
    goal_amount: 1500,
    interest_rate: 3,
    pocket_icon_config: { icon: 'Target', color: 'colorB' },
  });
  return customer.situation === 'everything' ? [spending, saving, holiday] : [spending, saving];
});

type PocketOpening = Pick<Pocket, 'name' | 'type'> & Partial<Pocket>;

export function openPocket({ userId = '', profile }: Customer, opening: PocketOpening): Pocket {
  const id = `pocket-${opening.name.toLowerCase().replaceAll(' ', '-')}-${userId}`;
  return {
    pocket_id: id,
    is_default: false,
    balanceCents: 0,
    heldCents: 0,
    context_user_relation: 'OWNER',
    members: [
      {
        user_id: userId,
        first_name: profile.first_name,
        last_name: profile.last_name,
        preferred_name: profile.preferred_name ?? profile.first_name,
        relation: 'OWNER',
      },
    ],
    active_features: ['transfer_in', 'transfer_out'],
    account_number: `40${userId.slice(-10)}`,
    routing_number: '101205681',
    ...opening,
  };
}

function toReply({ balanceCents, heldCents, ...pocket }: Pocket): BankingPocket {
  return {
    ...pocket,
    balance: toDollars(balanceCents),
    available_balance: toDollars(balanceCents - heldCents),
  };
}

export const pocketRoutes = [
  get<BankingPocketsReply>('/pockets', ({ customer }) => pocketsOf(customer).map(toReply)),
];
