import type { INVEST_HALDEN_BASE_URL } from '@/core/api/constants/haldenConstants';
import type { Statement, TaxDocument } from '@/modules/profile/documents/endpoints';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { INVEST_DOCUMENT_PATHS } from '../../../src/modules/invest/endpoints.ts';
import { notFound } from '../../framework/ApiError.ts';
import { type CustomerCall, get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { statementsOf, taxDocumentsOf } from '../papers/papers.ts';
import { accountUserRoutes } from './accountUser.ts';

const PATH: `/${typeof INVEST_HALDEN_BASE_URL}` = '/invest/v1';

/** Answers only for the customer's own account. */
const forAccount =
  <Reply>(answer: (call: CustomerCall) => Reply) =>
  (call: CustomerCall): Reply => {
    const held = [call.customer.enrollments.peek().vantu_invest ?? []].flat();
    if (!held.some(({ id }) => id === call.params.accountId)) throw notFound('ACCOUNT_NOT_FOUND');
    return answer(call);
  };

export const invest: Service = {
  at: `${STAND_IN_PATHS.HALDEN}${PATH}`,
  routes: [
    ...accountUserRoutes,
    get<Statement[]>(INVEST_DOCUMENT_PATHS.STATEMENTS, forAccount(statementsOf)),
    get<TaxDocument[]>(INVEST_DOCUMENT_PATHS.TAX_DOCUMENTS, forAccount(taxDocumentsOf)),
  ],
};
