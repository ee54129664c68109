import type { BankingPocketsReply } from '@/domain/banking/endpoints';
import { get, type Route } from '../../../framework/route.ts';
import { hasPlus } from '../users/plusProgress.ts';
import { atRate } from './interestRates.ts';
import { pocketsOf, toReply } from './pockets.ts';
import { countRead } from './protections.ts';

export const pocketRoutes: Route[] = [
  get<BankingPocketsReply>('/pockets', ({ customer }) => {
    countRead(customer);
    const isPlus = hasPlus(customer);
    return pocketsOf(customer).map((pocket) => toReply(atRate(pocket, isPlus)));
  }),
];
