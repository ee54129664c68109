/*
 * Checks which of a customer's cards a report is taken from. Each row lists cards from the oldest
 * to the newest; issue() dates them a month apart and turns them round, so that a right answer has
 * to come from the dates and not from the order.
 */
import {
  wasLatestCardReportedDamaged,
  wasLatestCardReportedLost,
  wasLatestCardReportedMissing,
} from './cardReports';
import { type BankingDebitCard, CardState } from './debitCards';

const { Active, Terminated } = CardState;
const lost = { reported_lost_stolen: true };
const missing = { reported_missing: true };
const damaged = { reported_damaged: true };

type Card = [state: CardState, report?: Partial<BankingDebitCard>];

/** The oldest first; the back end keeps no order. */
const issue = (cards: Card[]) =>
  cards
    .map(([state, report], index) => ({
      state,
      created_on: `2026-0${index + 1}-01T12:00:00Z`,
      ...report,
    }))
    .reverse() as BankingDebitCard[];

// Lost and missing look at the two Terminated cards created last, damaged at the newest Active
// one. In the third row the lost card is the third from the end, so its report no longer counts.
test.each<[string, Card[], string[]]>([
  ['the last closed one was lost', [[Terminated], [Terminated, lost], [Active]], ['lost']],
  ['the one before it was lost', [[Terminated, lost], [Terminated], [Active]], ['lost']],
  ['one long ago was lost', [[Terminated, lost], [Terminated], [Terminated]], []],
  ['one that still works was lost', [[Active, lost]], []],
  ['the last closed one never came', [[Terminated, missing], [Active]], ['missing']],
  ['the one in use is damaged', [[Active], [Active, damaged]], ['damaged']],
  ['an older one is damaged', [[Active, damaged], [Active]], []],
  ['there is none', [], []],
])('where %s', (_, cards, expected) => {
  // A row without cards passes undefined, as before a reply has come.
  const issued = cards.length > 0 ? issue(cards) : undefined;
  const reports = {
    lost: wasLatestCardReportedLost(issued),
    missing: wasLatestCardReportedMissing(issued),
    damaged: wasLatestCardReportedDamaged(issued),
  };
  // Keeps the names of the reports that are true, in the order of the object above.
  expect(Object.entries(reports).flatMap(([name, is]) => (is ? name : []))).toEqual(expected);
});
