import type {
  CreditScorePreference,
  CreditScoreSnapshot,
  DetailedScoreHistory,
  EnrollCreditInsightsBody,
  ScoreFactorSlug,
  ScoreFactorsReply,
  ScoreHistory,
  ScoreIngredientRanges,
  ScoreIngredients,
  TradelinesReply,
} from '@/domain/creditInsights/endpoints';
import { CREDIT_INSIGHTS_BASE_URL } from '../../../src/core/api/constants/generalConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  ENROLL_CREDIT_INSIGHT,
  CREDIT_INSIGHTS_PATHS as PATHS,
} from '../../../src/domain/creditInsights/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { typeError } from '../../framework/ApiError.ts';
import { forOwnAccount } from '../../framework/forOwnAccount.ts';
import { get, type Route } from '../../framework/route.ts';
import { command, commandRoute, type Service } from '../../framework/service.ts';
import {
  detailedHistoryOf,
  historyOf,
  reasonsOf,
  scoreOf,
  snapshotOf,
  tradelinesOf,
} from './creditReport.ts';
import { ingredientRanges, ingredients } from './ingredients.ts';
import { requireReportTerms, showScore } from './showScore.ts';

const ofOwn = <Reply>(path: string, read: (customer: Customer) => Reply): Route =>
  get<Reply>(
    path,
    forOwnAccount('vantu_credit_insights', 'creditInsightsId', ({ customer }) => read(customer)),
  );

const linesOf = (path: string, factor: ScoreFactorSlug) =>
  ofOwn<TradelinesReply>(path, (customer) => ({ tradelines: tradelinesOf(customer, factor) }));

/** The bureau knows whoever has shown who they are, which a wallet alone doesn't take. */
const isIdentityKnown = ({ enrollments, profile }: Customer) =>
  profile.pii_update_status === 'RESTRICTED' ||
  Object.keys(enrollments.peek()).some((product) => product !== 'vantu_wallet');

export const creditInsights: Service = {
  at: `${STAND_IN_PATHS.ZARROW}/${CREDIT_INSIGHTS_BASE_URL}`,
  mayLack: [
    'credit_score_date',
    'account_symbol',
    'account_type',
    'last_reported_by_lender',
    'credit_age',
    'inquiry_date',
    'balance',
    'credit_limit',
    'payments_on_time',
    'payments_late',
    'change',
    'entries.reason',
  ],
  routes: [
    get<ScoreIngredientRanges>(PATHS.INGREDIENT_RANGES, () => ingredientRanges),
    get<ScoreIngredients>(PATHS.INGREDIENTS, () => ingredients),
    ofOwn<CreditScorePreference>(PATHS.SCORE, scoreOf),
    ofOwn<ScoreHistory>(PATHS.SCORE_HISTORY, historyOf),
    ofOwn<CreditScoreSnapshot>(PATHS.SNAPSHOT, snapshotOf),
    ofOwn<DetailedScoreHistory>(PATHS.DETAILED_SCORE_HISTORY, detailedHistoryOf),
    ofOwn<ScoreFactorsReply>(PATHS.SCORE_FACTORS, reasonsOf),
    linesOf(PATHS.PAYMENT_HISTORY, 'payment-history'),
    linesOf(PATHS.CREDIT_USAGE, 'credit-usage'),
    linesOf(PATHS.AVAILABLE_CREDIT, 'available-credit'),
    linesOf(PATHS.CREDIT_AGE, 'credit-age'),
    linesOf(PATHS.CREDIT_CHECKS, 'credit-checks'),
    commandRoute([
      command<EnrollCreditInsightsBody>(ENROLL_CREDIT_INSIGHT, ({ customer, body }) => {
        if (!isIdentityKnown(customer)) throw typeError(403, 'IDENTITY_UNKNOWN');
        requireReportTerms(body.accepted_tcs);
        showScore(customer);
      }),
    ]),
  ],
};
