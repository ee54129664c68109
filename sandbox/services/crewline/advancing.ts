import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  ADVANCING_PATHS,
  type CreateAdvanceRequest,
  type FennixAdvanceEligibilityReply,
  type FennixAuthorizationTerm,
} from '../../../src/domain/crewline/endpoints.ts';
import { get, post } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { upToDate } from '../banking/upToDate.ts';
import { playsWebsites } from '../websites/playsWebsites.ts';
import { earningsOf, payAdvance } from './earnings.ts';

const PLACEHOLDERS = { placeholderAmount: '{{amount}}', placeholderLast4: '{{last4}}' };

const TERMS: FennixAuthorizationTerm[] = [
  {
    title: 'Repayment',
    text: 'Your employer takes *{{amount}}* out of your next paycheck. There is no interest.',
    url: '',
    displayType: 'INLINE',
    ...PLACEHOLDERS,
  },
  {
    title: 'Payment authorization',
    text: [
      'You ask us to pay *{{amount}}* into your account ending in *{{last4}}*.',
      'You let your employer take the same amount out of your next paycheck and pass it on to us. If that paycheck is smaller than the advance, the rest comes out of the one after it.',
      'You can take this back by writing to us until your employer has closed the pay period.',
    ].join('\n\n'),
    url: 'https://crewline.vantu.example/terms/payment-authorization',
    displayType: 'LINK',
    ...PLACEHOLDERS,
  },
];

/** The workplace service itself, which pays advances into the app's own accounts. */
export const advancing: Service = {
  at: STAND_IN_PATHS.CREWLINE,
  routes: [
    get<FennixAdvanceEligibilityReply>(ADVANCING_PATHS.ELIGIBILITY, ({ customer }) => {
      const earnings = earningsOf(customer);
      return {
        advancingEligibilityStatus: earnings.status,
        advanceInterval: 'PAY_PERIOD',
        advanceMinimum: earnings.least,
        advanceMaximum: earnings.available,
        advancedAmountDeposited: earnings.advanced,
        netPaySoFar: earnings.netPay,
        minNetPay: earnings.least * 2,
        maxAdvanceablePercent: earnings.shareInPercent,
        advancesRemaining: earnings.left,
        totalAdvancesAllowed: earnings.advancesPerPaycheck,
        unlimitedAdvances: false,
        payDate: earnings.payDate,
        advancePeriodEndDate: earnings.payDate,
        authorizationTerms: TERMS,
        advanceInfoDisclosure: [
          'What you’ve earned so far is an estimate by your employer.',
          'An advance isn’t a loan: it costs nothing and doesn’t affect your credit score.',
        ],
      };
    }),
    post<CreateAdvanceRequest>(ADVANCING_PATHS.CREATE, ({ customer, body }) =>
      payAdvance(customer, body.amount),
    ),
  ]
    .map(upToDate)
    .map(playsWebsites),
  mayLack: [
    'advanceInterval',
    'advancedAmountDeposited',
    'minNetPay',
    'payDate',
    'advancePeriodEndDate',
    'authorizationTerms',
    'advanceInfoDisclosure',
  ],
};
