import {
  addMonths,
  differenceInCalendarDays,
  differenceInCalendarMonths,
  differenceInMonths,
  format,
  formatISO,
  startOfMonth,
  subDays,
} from 'date-fns';
import type {
  CreditScoreSnapshot,
  DetailedScoreHistory,
  FactorStanding,
  ScoreFactorSlug,
  ScoreFactorsReply,
  ScoreGrade,
  ScoreHistory,
  Tradeline,
} from '@/domain/creditInsights/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { cameWith } from '../../customers/cameWith.ts';
import { perCustomer } from '../../framework/perState.ts';
import { creditBuildersOf, isClosed } from '../banking/creditBuilder/creditBuilders.ts';
import { gradeOf, INGREDIENTS, placeOf } from './ingredients.ts';

type Account = {
  lender: string;
  symbol: string;
  type: string;
  monthsOld: number;
  late?: number;
  balance?: number;
  limit?: number;
  isClosed?: boolean;
};

export type CreditReport = {
  /** Of the last months, the latest last; nothing where the bureau had too little to go by. */
  scores: (number | null)[];
  accounts: Account[];
  checks: { lender: string; type: string; daysAgo: number }[];
};

const FULL: CreditReport = {
  scores: [631, 642, 640, null, 655, 668, 671, 684],
  accounts: [
    {
      lender: 'Harbor Bank',
      symbol: 'credit_card',
      type: 'Credit card',
      monthsOld: 50,
      balance: 640,
      limit: 4000,
    },
    {
      lender: 'Fairway Bank',
      symbol: 'credit_card',
      type: 'Credit card',
      monthsOld: 26,
      late: 1,
      balance: 410,
      limit: 1500,
    },
    {
      lender: 'Ridgeway Outdoor',
      symbol: 'credit_card',
      type: 'Store card',
      monthsOld: 1,
      balance: 54,
      limit: 600,
    },
    {
      lender: 'Springdale Auto Finance',
      symbol: 'auto_loan',
      type: 'Auto loan',
      monthsOld: 70,
      isClosed: true,
    },
  ],
  checks: [
    { lender: 'Ridgeway Outdoor', type: 'Store card', daysAgo: 40 },
    { lender: 'Maple Property Group', type: 'Rental', daysAgo: 300 },
  ],
};

/** Somebody with a loan and no card: the report says nothing of limits. */
const WITHOUT_CARDS: CreditReport = {
  scores: [612],
  accounts: [
    { lender: 'Ozark Student Loans', symbol: 'student_loan', type: 'Student loan', monthsOld: 31 },
  ],
  checks: [],
};

/** Somebody who has just asked for their first score. */
const FIRST: CreditReport = {
  scores: [684],
  accounts: [
    {
      lender: 'Harbor Bank',
      symbol: 'credit_card',
      type: 'Credit card',
      monthsOld: 14,
      balance: 220,
      limit: 1200,
    },
  ],
  checks: [],
};

/** As the bureau had it on that day. */
const firstReportOf = perCustomer((customer) => ({
  ...(customer.situation === 'identity on file'
    ? WITHOUT_CARDS
    : cameWith(customer, 'vantu_credit_insights')
      ? FULL
      : FIRST),
  asOf: customer.clock.now(),
}));

export const changeCreditReport = (customer: Customer, change: Partial<CreditReport>) =>
  void Object.assign(firstReportOf(customer), change, { asOf: customer.clock.now() });

/** By how much a score changes, month after month. */
const STEPS = [4, 6, -3, 5];
const BEST_SCORE = 850;
const DAYS_CHECKS_COUNT = 730;

/** Our own loans, of which we tell the bureau each month. */
const creditBuildersOn = (customer: Customer): Account[] =>
  creditBuildersOf(customer)
    .map((loan) => ({
      lender: 'Tamlo Credit Builder',
      symbol: 'credit_builder',
      type: 'Loan',
      monthsOld: differenceInMonths(customer.clock.now(), loan.openedAt),
      isClosed: isClosed(loan),
    }))
    .filter(({ monthsOld }) => monthsOld > 0);

function scoresAfter(latest: number, months: number): number[] {
  let score = latest;
  return Array.from({ length: months }, (_, month) => {
    score = Math.min(BEST_SCORE, score + (STEPS[month % STEPS.length] ?? 0));
    return score;
  });
}

/** What was reported stays; each month adds a score and a month of payments. */
function reportOf(customer: Customer): CreditReport {
  const { asOf, scores, accounts, checks } = firstReportOf(customer);
  const now = customer.clock.now();
  const months = differenceInCalendarMonths(now, asOf);
  const days = differenceInCalendarDays(now, asOf);
  const latest = scores.at(-1);
  return {
    scores: [...scores, ...(latest ? scoresAfter(latest, months) : [])],
    accounts: [
      ...accounts.map((account) =>
        account.isClosed ? account : { ...account, monthsOld: account.monthsOld + months },
      ),
      ...creditBuildersOn(customer),
    ],
    checks: checks
      .map((check) => ({ ...check, daysAgo: check.daysAgo + days }))
      .filter(({ daysAgo }) => daysAgo <= DAYS_CHECKS_COUNT),
  };
}

/** The bureau reports at the beginning of each month, and writes days as midnight in UTC. */
const monthsAgo = ({ clock }: Customer, months: number) => {
  const day = addMonths(startOfMonth(clock.now()), -months);
  return `${formatISO(day, { representation: 'date' })}T00:00:00.000Z`;
};

export const scoreOf = (customer: Customer) => {
  const credit_score = reportOf(customer).scores.at(-1);
  return credit_score ? { credit_score, credit_score_date: monthsAgo(customer, 0) } : {};
};

export function historyOf(customer: Customer): ScoreHistory {
  const { scores } = reportOf(customer);
  return {
    scores: scores.map((credit_score, index) => ({
      date: monthsAgo(customer, scores.length - 1 - index),
      credit_score,
    })),
  };
}

export function detailedHistoryOf(customer: Customer): DetailedScoreHistory {
  const scores = historyOf(customer).scores.flatMap(({ date, credit_score }) =>
    credit_score === null ? [] : { date, credit_score },
  );
  return {
    entries: scores
      .map(({ date, credit_score }, index) => {
        const before = scores[index - 1]?.credit_score;
        if (before === undefined) return { date, credit_score };
        const change = credit_score - before;
        const reason =
          change < 0 ? 'You used more of your credit.' : 'You paid on time and used less credit.';
        return { date, credit_score, change, reason };
      })
      .reverse(),
  };
}

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

/** "2 yrs 6 mos" */
const writeAge = (months: number) =>
  [
    [Math.floor(months / 12), 'yr'],
    [months % 12, 'mo'],
  ]
    .flatMap(([count, unit]) => (count ? `${count} ${unit}${count === 1 ? '' : 's'}` : []))
    .join(' ') || 'New';

/** What the report says of a factor, as a number and as it is shown; nothing where it says nothing. */
function figureOf(factor: ScoreFactorSlug, { accounts, checks }: CreditReport) {
  const cards = accounts.filter(({ limit, isClosed }) => limit && !isClosed);
  const limits = sum(cards.map(({ limit = 0 }) => limit));
  const balances = sum(cards.map(({ balance = 0 }) => balance));
  const isKnown = factor === 'credit-usage' || factor === 'available-credit' ? cards : accounts;
  if (isKnown.length === 0) return undefined;
  switch (factor) {
    case 'payment-history': {
      const payments = sum(accounts.map(({ monthsOld }) => monthsOld));
      const late = sum(accounts.map((account) => account.late ?? 0));
      const share = Math.floor((100 * (payments - late)) / payments);
      return { value: share, figure: `${share}%` };
    }
    case 'credit-usage': {
      const share = Math.round((100 * balances) / limits);
      return { value: share, figure: `${share}%` };
    }
    case 'available-credit':
      return {
        value: limits - balances,
        figure: `$${(limits - balances).toLocaleString('en-US')}`,
      };
    case 'credit-age': {
      const months = Math.round(sum(accounts.map(({ monthsOld }) => monthsOld)) / accounts.length);
      return { value: months, figure: writeAge(months) };
    }
    case 'credit-checks':
      return { value: checks.length, figure: String(checks.length) };
  }
}

export function snapshotOf(customer: Customer): CreditScoreSnapshot {
  const report = reportOf(customer);
  const factors = INGREDIENTS.flatMap(({ factor }): [ScoreFactorSlug, FactorStanding][] => {
    const known = figureOf(factor, report);
    if (!known) return [];
    const { value, figure } = known;
    return [
      [factor, { grade: gradeOf(factor, value), figure, gauge_percentage: placeOf(factor, value) }],
    ];
  });
  return { ...scoreOf(customer), factors: Object.fromEntries(factors) };
}

const WEAK: ScoreGrade[] = ['below_average', 'average'];

export function reasonsOf(customer: Customer): ScoreFactorsReply {
  const { factors } = snapshotOf(customer);
  return {
    factors: INGREDIENTS.flatMap(({ factor, weakness }) => {
      const grade = factors[factor]?.grade;
      return grade && WEAK.includes(grade) ? { factor, reason: weakness } : [];
    }),
  };
}

/** The lines behind a factor. */
export function tradelinesOf(customer: Customer, factor: ScoreFactorSlug): Tradeline[] {
  const now = customer.clock.now();
  const { accounts, checks } = reportOf(customer);
  if (factor === 'credit-checks') {
    return checks.map(({ lender, type, daysAgo }) => ({
      creditor_name: lender,
      account_type: type,
      inquiry_date: format(subDays(now, daysAgo), 'MMM d, yyyy'),
    }));
  }
  const isOfCards = factor === 'credit-usage' || factor === 'available-credit';
  return accounts
    .filter(({ limit, isClosed }) => !isOfCards || (limit && !isClosed))
    .map(({ lender, symbol, type, monthsOld, late = 0, balance, limit, isClosed = false }) => ({
      creditor_name: lender,
      account_symbol: symbol,
      account_type: type,
      last_reported_by_lender: format(startOfMonth(now), 'MMM d, yyyy'),
      credit_age: writeAge(monthsOld),
      gauge_percentage: placeOf('credit-age', monthsOld),
      is_closed: isClosed,
      is_new: monthsOld <= 1,
      payments_on_time: monthsOld - late,
      payments_late: late,
      balance,
      credit_limit: limit,
    }));
}
