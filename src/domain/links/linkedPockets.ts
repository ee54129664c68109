/*
 * Turns links to pockets and transactions into the screens that fit the customer's own pockets.
 * The link gives an id or the word spend, the pocket is looked up in the list passed in, and its
 * status and type decide the path or stack of screens. Each builder returns null when the link has
 * another form or no usable pocket is found, so callers must handle null. The list has to be
 * loaded first, or a valid id looks unknown.
 */
import { withoutQuery } from '@/core/links/linkPaths';
import { baseLogger } from '@/core/logger/baseLogger';
import { type BankingPocket, PocketType } from '@/domain/banking/endpoints';
import type { TransactionType } from '@/domain/transactions/endpoints';
import { type LinkState, leadTo, stacked } from './LinkState';
import { POCKET_DETAIL_DEEP_LINK_REGEX, TRANSACTION_DETAIL_DEEP_LINK_REGEX } from './linkPatterns';

const logger = baseLogger.extend('LINKING');

const SAVE_POCKET_DETAIL_PATH = 'savePocketDetail';
const TRANSACTIONS = 'link/debittransactionactivity';

/**
 * A pocket without a status counts as active; any status other than ACTIVE, such as FROZEN,
 * doesn't.
 */
export const isPocketStatusActive = ({ status = 'ACTIVE' }: BankingPocket) => status === 'ACTIVE';

export const isPocketDetailPath = (path: string) => POCKET_DETAIL_DEEP_LINK_REGEX.test(path);
/**
 * The query is dropped before comparing, so a link that already names a pocket after this path
 * doesn't match.
 */
export const isTransactionsSearchPath = (path: string) => withoutQuery(path) === TRANSACTIONS;
export const isTransactionsDetailPath = (path: string) =>
  TRANSACTION_DETAIL_DEEP_LINK_REGEX.test(path);

const findSpendingPocket = (pockets: BankingPocket[]) =>
  pockets.find(({ type }) => type === PocketType.Spending);

/**
 * Autosave pockets share the screens of saving pockets, both for pocket details and for
 * transactions.
 */
const isForSaving = ({ type }: BankingPocket) =>
  type === PocketType.Saving || type === PocketType.Autosave;

/** The path of the screen that shows a pocket, which depends on its kind. */
export function buildPocketDetailPath(path: string, pockets: BankingPocket[]): string | null {
  const pocketId = POCKET_DETAIL_DEEP_LINK_REGEX.exec(path)?.[1];
  if (!pocketId) return null;
  const pocket = pockets.find(({ pocket_id }) => pocket_id === pocketId);
  if (!pocket) {
    logger.error('No pocket was found for this id', { pocketId });
    return null;
  }
  if (!isPocketStatusActive(pocket)) {
    logger.error('The pocket is not valid', { pocketId });
    return null;
  }
  // The id isn't passed on for a spending pocket, as its path has no place for one.
  if (pocket.type === PocketType.Spending) return 'link/spend';
  if (isForSaving(pocket)) return `link/pockets/${SAVE_POCKET_DETAIL_PATH}/${pocketId}`;
  // Reached by an active pocket of another type, such as PosLoan.
  logger.warn('The pocket type cannot be navigated to.', { pocketId, pocketType: pocket.type });
  return null;
}

export function buildTransactionSearchPath(path: string, pockets: BankingPocket[]): string | null {
  const pocket = isTransactionsSearchPath(path) ? findSpendingPocket(pockets) : undefined;
  // The first spending pocket is the one used. With p1 active the result is
  // link/debittransactionactivity/p1.
  return pocket && isPocketStatusActive(pocket) ? `${TRANSACTIONS}/${pocket.pocket_id}` : null;
}

/** A transaction over the account that it belongs to. */
export function buildTransactionDetailsState(
  path: string,
  pockets: BankingPocket[],
): LinkState | null {
  const match = TRANSACTION_DETAIL_DEEP_LINK_REGEX.exec(path);
  if (!match) return null;
  // The first two defaults only satisfy the types: after a match these groups are never empty.
  const [, pocketPart = '', trnId = '', sequenceNumber, type] = match;
  const pocket =
    pocketPart === 'spend'
      ? findSpendingPocket(pockets)
      : pockets.find(({ pocket_id }) => pocket_id === pocketPart);
  if (!pocket || !isPocketStatusActive(pocket)) return null;

  // The pattern lets only digits through, so "2" becomes 2. The type is merely cast, and an
  // unknown one passes unchanged.
  const params = { trnId, sequenceNumber: Number(sequenceNumber), type: type as TransactionType };
  if (pocket.type === PocketType.Spending) {
    const details =
      type === 'GLOBAL_TRANSFER' ? 'GlobalTransferTransactionDetails' : 'TransactionDetails';
    // The account page comes first, so that it lies beneath the details and going back leads
    // there.
    return stacked(accountPage('checking'), leadTo(details, params));
  }
  if (!isForSaving(pocket)) return null;
  return stacked(
    accountPage('savings'),
    leadTo('SavePocket', { screen: 'SavePocketDetails', params: { pocketId: pocketPart } }),
    leadTo('TransactionDetails', params),
  );
}

/** The account as home shows it, from where the customer would have come here. */
const accountPage = (initPage: 'checking' | 'savings') =>
  leadTo('Landing', { screen: 'HomeTab', params: { screen: 'Banking', params: { initPage } } });
