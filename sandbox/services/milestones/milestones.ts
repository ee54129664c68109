import type {
  MilestoneByNameReply,
  MilestoneMetadata,
  MilestoneName,
  MilestoneReply,
  MilestonesReply,
  MilestoneUpdate,
  PollAnswer,
  PollVotes,
} from '@/core/milestones/endpoints';
import { MILESTONES_BASE_URL } from '../../../src/core/api/constants/haldenConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { MILESTONES_PATHS } from '../../../src/core/milestones/endpoints.ts';
import { TRN_CODE } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { typeError } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';
import { get, put } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { hasFinishedCreditBuilder } from '../banking/creditBuilder/creditBuilders.ts';
import { entriesOf } from '../banking/ledger/ledger.ts';
import { isGoal } from '../banking/pockets/pocketCommands.ts';
import { pocketsOf } from '../banking/pockets/pockets.ts';
import { hasNewScore } from '../creditInsights/showScore.ts';
import { isNewToPayLater } from '../payLater/payLaterLoans.ts';
import { countAnswer } from './poll.ts';

const CELEBRATIONS: Partial<Record<MilestoneName, MilestoneMetadata>> = {
  GOALS_FIRST_SAVINGS_GOAL: {
    title: 'Your first savings goal',
    subtitle: 'Every dollar you put aside brings it closer.',
    confettiType: 'Green',
  },
  GLOBAL_TRANSFER_FIRST_TRANSACTION: {
    title: 'Your first transfer abroad',
    subtitle: 'Your money is on its way.',
    confettiType: 'Blue',
  },
  /** These have screens of their own. */
  CREDIT_BUILDER_COMPLETION: {},
  CREDIT_SCORE_FTUX: {},
  LOANS_FTUX: {},
  VANTU_PLUS_STATUS_GRANTED: {},
  VANTU_ANNIVERSARY: {
    title: 'Another year together',
    subtitle: 'Here’s 10% back at Lark & Loaf Bakery.',
    buttonText: 'Turn it on',
    confettiType: 'Green',
    offerId: 'tap-bakery',
  },
  VANTU_BIRTHDAY: {
    title: 'Happy birthday!',
    subtitle: 'Here’s 8% back at Cinema Lumen.',
    buttonText: 'Turn it on',
    confettiType: 'Multi',
    offerId: 'tap-cinema',
  },
  VANTU_TO_VANTU_FIRST_TRANSFER: {
    title: 'Your first payment to a friend',
    confettiType: 'Multi',
  },
};

/** What the customer had done before they did it just now is nothing to celebrate. */
function wasReachedBefore(customer: Customer, name: MilestoneName): boolean {
  if (name === 'GOALS_FIRST_SAVINGS_GOAL') return pocketsOf(customer).filter(isGoal).length > 1;
  if (name !== 'GLOBAL_TRANSFER_FIRST_TRANSACTION') return false;
  return (
    entriesOf(customer).filter(({ trn_code }) => trn_code === TRN_CODE.GLOBAL_TRANSFER).length > 1
  );
}

const milestonesOf = perCustomer(() => new Map<string, MilestoneReply>());

/** The app asks for a milestone by name once the customer has done what it stands for. */
export const reach = (customer: Customer, name: MilestoneName) => {
  if (name === 'CREDIT_BUILDER_COMPLETION' && !hasFinishedCreditBuilder(customer)) return undefined;
  if (name === 'CREDIT_SCORE_FTUX' && !hasNewScore(customer)) return undefined;
  if (name === 'LOANS_FTUX' && !isNewToPayLater(customer)) return undefined;
  const reached = milestonesOf(customer);
  const metadata = CELEBRATIONS[name];
  if (!metadata) return undefined;
  const milestone = reached.get(name) ?? {
    milestone_id: `milestone-${name.toLowerCase()}`,
    name,
    is_celebrated: wasReachedBefore(customer, name),
    metadata: JSON.stringify(metadata),
  };
  reached.set(name, milestone);
  return milestone;
};

/** Moments that the app celebrates with the customer, once each. */
export const milestones: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${MILESTONES_BASE_URL}`,
  mayLack: ['metadata'],
  routes: [
    get<MilestonesReply>('/v1', ({ customer, query }) => ({
      milestones: [...milestonesOf(customer).values()].filter(
        ({ is_celebrated }) =>
          query.is_celebrated === undefined || String(is_celebrated) === query.is_celebrated,
      ),
    })),
    get<MilestoneByNameReply>('/v1/:name', ({ customer, params }) => ({
      milestone: reach(customer, params.name as MilestoneName),
    })),
    put<PollAnswer, PollVotes>(MILESTONES_PATHS.POLL_RESPONSE, ({ state, customer, body }) =>
      countAnswer(state, customer, body),
    ),
    put<MilestoneUpdate>('/v1', ({ customer, body }) => {
      const milestone = [...milestonesOf(customer).values()].find(
        ({ milestone_id }) => milestone_id === body.milestone_id,
      );
      if (!milestone) throw typeError(404, 'MILESTONE_NOT_FOUND');
      milestone.is_celebrated = body.is_celebrated;
    }),
  ],
};
