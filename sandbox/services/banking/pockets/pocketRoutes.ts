import type { BankingPocketsReply } from '@/domain/banking/endpoints';
import { get, type Route } from '../../../framework/route.ts';
import { hasPlus } from '../users/plusProgress.ts';
import { atRate } from './interestRates.ts';
import { newGoalsOf, pocketsOf, toReply } from './pockets.ts';
import { countRead } from './protections.ts';

export const pocketsMayLack = [
  'members',
  'preferred_name',
  'pocket_icon_config',
  'pocket_emoji',
  'goal_amount',
  'interest_rate',
  'interest_rate_cap',
  'pay_autosave_settings.amount_type',
  'pay_autosave_settings.amount',
  'pocket_virtual_card_id',
  'delete_requirements',
];

export const pocketRoutes: Route[] = [
  get<BankingPocketsReply>('/pockets', ({ customer }) => {
    countRead(customer);
    const isPlus = hasPlus(customer);
    return newGoalsOf(customer)
      .leaveOut(pocketsOf(customer))
      .map((pocket) => toReply(atRate(pocket, isPlus)));
  }),
];
