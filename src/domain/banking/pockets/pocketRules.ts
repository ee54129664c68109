import { sumDollars } from '@/core/format/currency';
import { type BankingPocket, PocketType } from '../endpoints';

/** The kinds of pocket that belong to the checking account itself. */
export const ALLOWED_BANKING_POCKET_TYPES: PocketType[] = [
  PocketType.Autosave,
  PocketType.Borrowing,
  PocketType.Saving,
  PocketType.Spending,
  PocketType.PayAutosave,
  PocketType.OrrinSave,
];

export const findPocket = <Pocket extends { pocket_id: string }>(
  pockets: Pocket[],
  pocketId: string,
): Pocket | undefined => pockets.find(({ pocket_id }) => pocket_id === pocketId);

/** Whether it is a savings goal that a customer made. */
export const isUserGeneratedPocket = (pocket?: Pick<BankingPocket, 'type' | 'is_default'>) =>
  pocket?.type === PocketType.Saving && pocket.is_default !== true;

/** Whether a transfer account is the pocket that money is saved into by itself. */
export const isAutoSavePocket = ({ account }: { account: object }): boolean =>
  'type' in account && account.type === PocketType.Autosave;

/** From 0 to 1, which is a goal reached. */
export function calculateGoalProgress({
  goalAmount = 0,
  goalBalance = 0,
}: {
  goalAmount?: number;
  goalBalance?: number;
}): number {
  return goalAmount > 0 ? Math.min(Math.max(goalBalance / goalAmount, 0), 1) : 0;
}

export const sumAvailableBalances = (pockets: Pick<BankingPocket, 'available_balance'>[]): number =>
  sumDollars(pockets.map(({ available_balance }) => available_balance));

export const byName = (one: { name: string }, other: { name: string }): number =>
  one.name.localeCompare(other.name);

const TYPE_ORDER = [
  'Spending',
  'Saving',
  'Sharing',
  'PayAutosave',
  'OrrinSave',
  'Autosave',
  'Borrowing',
  'ZodorodTermLoan',
  'CreditBuilder',
  'PosLoan',
  'CreditBuilderV2',
];

type Sorted = Pick<BankingPocket, 'name'> & { type: string };

/** By kind, then by name. */
export const savePocketSortFunction = (one: Sorted, other: Sorted): number =>
  one.type === other.type
    ? byName(one, other)
    : TYPE_ORDER.indexOf(one.type) - TYPE_ORDER.indexOf(other.type);
