import {
  type AchPaycheck,
  type NewChecklist,
  type NewOnboardedTestUser,
  type NewTestUser,
  type PinDebitPurchase,
  TEST_DATA_PATH,
  type TestUser,
} from '../../../src/developerTools/testAccount/endpoints.ts';
import { notFound } from '../../framework/ApiError.ts';
import { toCents } from '../../framework/money.ts';
import { openPost, post } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { catchUp } from '../banking/calendar.ts';
import { startChecklist } from '../banking/checklist/checklists.ts';
import { buyWithCard } from '../banking/ledger/cardPurchases.ts';
import { dropKeptLists } from '../banking/ledger/keptLists.ts';
import { receivePaycheck } from '../banking/pay/paydays.ts';
import { checkingOf } from '../banking/pockets/pockets.ts';
import { makeTestUser } from './testUsers.ts';

/** What testers have happen to their accounts. */
export const testData: Service = {
  at: TEST_DATA_PATH,
  routes: [
    openPost<NewTestUser, TestUser>('/user', ({ state, body }) =>
      makeTestUser(state, body.accountType),
    ),
    openPost<NewOnboardedTestUser, TestUser>('/user/v2/onboarding', ({ state, body }) =>
      makeTestUser(state, body.accountType, body.partner),
    ),
    openPost<AchPaycheck>('/finxact/rpc/ach', ({ state, body }) => {
      for (const customer of state.customers) {
        const checking = checkingOf(customer);
        if (checking?.account_number !== body.psnNumber) continue;
        catchUp(customer);
        receivePaycheck(customer, body.institution, toCents(body.amount));
        dropKeptLists(customer);
        return;
      }
      throw notFound('ACCOUNT_NOT_FOUND');
    }),
    post<PinDebitPurchase>('/finxact/rpc/pinDebitCardTransaction', ({ customer, body }) => {
      buyWithCard(customer, body);
      dropKeptLists(customer);
    }),
    post<NewChecklist>('/banking/create-checklist', ({ customer }) => {
      startChecklist(customer);
    }),
  ],
};
