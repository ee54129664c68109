import type { Customer } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { findLoan } from '../loans/loans.ts';
import { endRecurringOf } from '../transfers/recurringTransfers.ts';
import { bankingUserOf } from '../users/bankingUser.ts';
import { INTEREST } from './interestRates.ts';
import { openPocket } from './openPocket.ts';
import {
  newGoalsOf,
  type Pocket,
  pocketsOf,
  requireAmount,
  requireOwnPocket,
  requirePocket,
} from './pockets.ts';
import { changeLater, refuseDuringHold } from './protections.ts';

const MOST_GOALS = 5;
const LONGEST_NAME = 20;

export const isGoal = ({ type, is_default, context_user_relation }: Pocket) =>
  type === 'Saving' && !is_default && context_user_relation === 'OWNER';

/** The name as it is kept, when no other pocket has it. */
function requireFreeName(customer: Customer, text: string, own?: Pocket): string {
  const name = text.trim();
  if (!name || name.length > LONGEST_NAME) throw typeError(400, 'INVALID_POCKET_NAME');
  const isTaken = pocketsOf(customer).some(
    (pocket) => pocket !== own && pocket.name.toLowerCase() === name.toLowerCase(),
  );
  if (isTaken) throw typeError(409, 'POCKET_NAME_TAKEN');
  return name;
}

function removePocket(customer: Customer, pocket: Pocket) {
  const pockets = pocketsOf(customer);
  pockets.splice(pockets.indexOf(pocket), 1);
  endRecurringOf(customer, pocket.pocket_id);
}

const openPaySavings = (customer: Customer) =>
  openPocket(customer, {
    name: 'Pay Autosave',
    type: 'PayAutosave',
    ...INTEREST,
  });

/** Turns one of a pocket's settings on or off. */
const setting =
  (change: (pocket: Pocket) => void) =>
  ({ customer, body }: { customer: Customer; body: { pocket_id: string } }) =>
    change(requireOwnPocket(customer, body.pocket_id));

const paycheckSaving = (enabled: boolean) =>
  setting((pocket) => {
    if (pocket.type !== 'PayAutosave') throw typeError(400, 'WRONG_POCKET_TYPE');
    pocket.pay_autosave_settings = { ...pocket.pay_autosave_settings, enabled };
  });
const roundUps = (isOn: boolean) =>
  setting((pocket) => {
    pocket.card_auto_save_enabled = isOn;
  });
const overdraft =
  (isOn: boolean) =>
  ({ customer, body }: { customer: Customer; body: { pocket_id: string } }) => {
    const pocket = requireOwnPocket(customer, body.pocket_id);
    changeLater(customer, () => {
      pocket.overdraft_enabled = isOn;
    });
  };
const savingsBackUp =
  (isOn: boolean) =>
  ({ customer }: { customer: Customer }) => {
    if (!isOn) refuseDuringHold(customer);
    changeLater(customer, () => {
      bankingUserOf(customer).is_savings_backup_enabled = isOn;
    });
  };

/** A savings goal, of which a customer can have so many. */
export function openGoal(customer: Customer, wantedName: string, look: Partial<Pocket> = {}) {
  const pockets = pocketsOf(customer);
  const name = requireFreeName(customer, wantedName);
  if (pockets.filter(isGoal).length >= MOST_GOALS) throw typeError(422, 'TOO_MANY_POCKETS');
  const pocket = openPocket(customer, {
    type: 'Saving',
    ...look,
    name,
    ...INTEREST,
  });
  pockets.push(pocket);
  return pocket;
}

export const pocketCommands = [
  bankingCommand('CREATE_POCKET', ({ customer, body }) => {
    const { pocket_name, type, pocket_icon_config } = body;
    const pocket = openGoal(customer, pocket_name, { type, pocket_icon_config });
    newGoalsOf(customer).add(pocket);
    return { pocket_id: pocket.pocket_id };
  }),
  bankingCommand('UPDATE_POCKET_GOAL', ({ customer, body }) => {
    const pocket = requireOwnPocket(customer, body.pocket_id);
    if (body.goal_amount !== 0) requireAmount(body.goal_amount);
    pocket.goal_amount = body.goal_amount || undefined;
  }),
  bankingCommand('RENAME_POCKET', ({ customer, body }) => {
    const loan = findLoan(customer, body.pocket_id);
    if (loan) {
      loan.name = body.pocket_name;
      return;
    }
    const pocket = requireOwnPocket(customer, body.pocket_id);
    if (!isGoal(pocket)) throw typeError(403, 'CANNOT_RENAME');
    pocket.name = requireFreeName(customer, body.pocket_name, pocket);
    pocket.pocket_emoji = body.pocket_emoji;
    pocket.pocket_icon_config = body.pocket_icon_config;
  }),
  bankingCommand('DELETE_POCKET', ({ customer, body }) => {
    const pocket = requireOwnPocket(customer, body.pocket_id);
    if (!isGoal(pocket)) throw typeError(403, 'CANNOT_DELETE');
    if (pocket.balanceCents !== 0) throw typeError(422, 'POCKET_NOT_EMPTY');
    removePocket(customer, pocket);
  }),
  bankingCommand('REMOVE_POCKET_MEMBER', ({ customer, body }) => {
    const pocket = requirePocket(customer, body.pocket_id);
    const isMe = body.member_user_id === customer.userId;
    const isOwner = pocket.context_user_relation === 'OWNER';
    if (isMe === isOwner) throw typeError(403, 'CANNOT_REMOVE_MEMBER');
    if (isMe) removePocket(customer, pocket);
    else pocket.members = pocket.members.filter(({ user_id }) => user_id !== body.member_user_id);
  }),

  bankingCommand('SET_UP_PAY_AUTOSAVE', ({ customer, body: { amount_type, amount } }) => {
    requireAmount(amount);
    if (amount_type === 'PERCENTAGE' && amount > 100) throw typeError(400, 'INVALID_AMOUNT');
    const pockets = pocketsOf(customer);
    const pocket = pockets.find(({ type }) => type === 'PayAutosave') ?? openPaySavings(customer);
    if (!pockets.includes(pocket)) pockets.push(pocket);
    pocket.pay_autosave_settings = { enabled: true, amount_type, amount };
    return { pocket_id: pocket.pocket_id };
  }),
  bankingCommand('ENABLE_PAY_AUTOSAVE_POCKET', paycheckSaving(true)),
  bankingCommand('DISABLE_PAY_AUTOSAVE_POCKET', paycheckSaving(false)),
  bankingCommand('ENABLE_CARD_AUTO_SAVE', roundUps(true)),
  bankingCommand('DISABLE_CARD_AUTO_SAVE', roundUps(false)),
  bankingCommand('ENABLE_CARD_OVERDRAFT', overdraft(true)),
  bankingCommand('DISABLE_CARD_OVERDRAFT', overdraft(false)),
  bankingCommand('ENABLE_CARD_SAVINGS_BACK_UP', savingsBackUp(true)),
  bankingCommand('DISABLE_CARD_SAVINGS_BACK_UP', savingsBackUp(false)),

  bankingCommand('TERMINATE_POCKET_VIRTUAL_CARD', ({ customer, body }) => {
    const pocket = pocketsOf(customer).find(
      (one) => one.pocket_virtual_card_id === body.pocket_virtual_card_id,
    );
    if (!pocket || !body.pocket_virtual_card_id) throw notFound('VIRTUAL_CARD_NOT_FOUND');
    pocket.pocket_virtual_card_id = undefined;
  }),
];
