import type { PocketIconConfig } from '@/domain/banking/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { cameWith } from '../../../customers/cameWith.ts';
import { INTEREST } from './interestRates.ts';
import { asMember, openPocket } from './openPocket.ts';
import type { Pocket } from './pockets.ts';

const TRANSFERS = ['transfer_in', 'transfer_out'];
const BANK_TRANSFERS = ['ach_in', 'ach_out'];

/** What a customer's account looks like when someone first opens it. */
export function firstPocketsOf(customer: Customer): Pocket[] {
  const open = (opening: Parameters<typeof openPocket>[1]) => openPocket(customer, opening);
  const goal = (
    name: string,
    balanceCents: number,
    goal_amount: number,
    pocket_icon_config: PocketIconConfig,
  ) => open({ ...INTEREST, name, type: 'Saving', balanceCents, goal_amount, pocket_icon_config });

  const checking = (more: Partial<Pocket> = {}) =>
    open({
      name: 'Checking',
      type: 'Spending',
      is_default: true,
      balanceCents: 1_284_37,
      heldCents: 42_18,
      active_features: [...TRANSFERS, ...BANK_TRANSFERS],
      overdraft_enabled: false,
      deminimis_amt: 100,
      ...more,
    });
  const savings = (balanceCents: number, more: Partial<Pocket> = {}) =>
    open({
      ...INTEREST,
      name: 'Savings',
      type: 'Saving',
      is_default: true,
      balanceCents,
      active_features: [...TRANSFERS, ...BANK_TRANSFERS],
      card_auto_save_enabled: false,
      ...more,
    });
  const paycheckSavings = (balanceCents: number, enabled: boolean) =>
    open({
      ...INTEREST,
      name: 'Pay Autosave',
      type: 'PayAutosave',
      balanceCents,
      pay_autosave_settings: { enabled, amount_type: 'FIXED', amount: 10 },
    });

  if (!cameWith(customer, 'vantu_banking'))
    return [checking({ balanceCents: 0, heldCents: 0 }), savings(0)];
  switch (customer.situation) {
    case 'everything':
      return [
        checking({ pocket_virtual_card_id: `virtual-card-${customer.userId}` }),
        savings(2_100_00, { card_auto_save_enabled: true }),
        paycheckSavings(180_00, true),
        open({ name: 'Orrin Savings', type: 'OrrinSave', balanceCents: 120_00 }),
        sharedSavings(customer),
        goal('Holiday', 640_50, 1500, { icon: 'Vacation', color: 'colorB' }),
        goal('New bike', 310_00, 800, { icon: 'Target', color: 'colorD' }),
        goal('Rainy day', 190_00, 1000, { icon: 'RainyDay', color: 'colorA' }),
      ];
    case 'two of each':
      return [
        checking(),
        savings(2_100_00),
        sharedSavings(customer),
        goal('Moving out', 1_500_00, 1500, { icon: 'Target', color: 'colorB' }),
      ];
    case 'earns rewards':
      return [
        checking(),
        savings(2_100_00, { card_auto_save_enabled: true }),
        paycheckSavings(180_00, true),
      ];
    case 'overdue loan':
      return [
        checking({ balanceCents: 386_12, heldCents: 0 }),
        savings(415_00, { split_interest_rate: 0.5 }),
        paycheckSavings(0, false),
        goal('Emergency fund', 260_00, 1000, { icon: 'RainyDay', color: 'colorF' }),
      ];
    case 'out of money':
      return [checking({ balanceCents: -214_60, heldCents: 0 }), savings(35_00)];
    case 'credit builder at risk':
      return [checking({ balanceCents: 12_40, heldCents: 0 }), savings(90_00)];
    case 'phone plan without money':
      return [checking({ balanceCents: 9_80, heldCents: 0 }), savings(0)];
    case 'invests without money':
      return [checking({ balanceCents: 0, heldCents: 0 }), savings(0)];
    default:
      return [checking(), savings(3_250_00)];
  }
}

/** The savings of someone else, who lets the customer in. */
function sharedSavings(customer: Customer): Pocket {
  const owner = {
    user_id: 'user-theo',
    first_name: 'Theo',
    last_name: 'Brooks',
    preferred_name: 'Theo',
    relation: 'OWNER' as const,
  };
  return openPocket(customer, {
    ...INTEREST,
    pocket_id: `pocket-shared-savings-${customer.userId}`,
    name: 'Savings',
    type: 'Saving',
    is_default: true,
    balanceCents: 350_00,
    context_user_relation: 'MEMBER',
    members: [owner, asMember(customer, 'MEMBER')],
  });
}
