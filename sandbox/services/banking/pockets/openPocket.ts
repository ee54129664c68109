import type { PocketMember } from '@/domain/banking/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import type { Pocket } from './pockets.ts';

type PocketOpening = Pick<Pocket, 'name' | 'type'> & Partial<Pocket>;

export function openPocket(customer: Customer, opening: PocketOpening): Pocket {
  const { userId = '' } = customer;
  const id = `pocket-${opening.name.toLowerCase().replaceAll(/\W+/g, '-')}-${userId}`;
  return {
    pocket_id: id,
    is_default: false,
    balanceCents: 0,
    heldCents: 0,
    context_user_relation: 'OWNER',
    members: [asMember(customer)],
    active_features: ['transfer_in', 'transfer_out'],
    account_number: accountNumber(id),
    routing_number: '101205681',
    ...opening,
  };
}

export const asMember = (
  { userId = '', profile }: Customer,
  relation: PocketMember['relation'] = 'OWNER',
): PocketMember => ({
  user_id: userId,
  first_name: profile.first_name,
  last_name: profile.last_name,
  preferred_name: profile.preferred_name ?? profile.first_name,
  relation,
});

/** Each pocket has its own, and the same in every state. */
function accountNumber(pocketId: string): string {
  const number = [...pocketId].reduce(
    (sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 10_000_000_000,
    7,
  );
  return `40${String(number).padStart(10, '0')}`;
}
