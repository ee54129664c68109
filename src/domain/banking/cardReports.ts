import { type BankingDebitCard, CardState } from './debitCards';

type Cards = readonly BankingDebitCard[] | undefined;

/** Those in a state, the newest first. */
const newestOf = (cards: Cards, state: CardState): BankingDebitCard[] =>
  (cards ?? [])
    .filter((card) => card.state === state)
    .sort((one, other) => Date.parse(other.created_on) - Date.parse(one.created_on));

/** A report closes the card at once, and the one on the phone with it. */
const LAST_CLOSED = 2;

const wasLastClosed = (cards: Cards, test: (card: BankingDebitCard) => boolean | undefined) =>
  newestOf(cards, CardState.Terminated).slice(0, LAST_CLOSED).some(test);

export const wasLatestCardReportedLost = (cards?: Cards): boolean =>
  wasLastClosed(cards, (card) => card.reported_lost_stolen);

export const wasLatestCardReportedMissing = (cards?: Cards): boolean =>
  wasLastClosed(cards, (card) => card.reported_missing);

/** Whoever has a damaged card goes on paying with it until the next one comes. */
export const wasLatestCardReportedDamaged = (cards?: Cards): boolean =>
  newestOf(cards, CardState.Active)[0]?.reported_damaged === true;
