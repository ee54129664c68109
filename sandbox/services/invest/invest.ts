import type { Statement, TaxDocument } from '@/domain/documents/endpoints';
import { INVEST_HALDEN_BASE_URL } from '../../../src/core/api/constants/haldenConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  INVEST_DOCUMENT_PATHS,
  INVEST_PORTFOLIO_PATH,
  type InvestPortfolioData,
} from '../../../src/domain/invest/endpoints.ts';
import { forOwnAccount } from '../../framework/forOwnAccount.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { statementsOf, taxDocumentsOf } from '../papers/papers.ts';
import { accountUserRoutes } from './accountUser.ts';
import { instrumentRoutes } from './instruments.ts';
import { portfolio } from './portfolio.ts';

export const invest: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${INVEST_HALDEN_BASE_URL}`,
  routes: [
    ...accountUserRoutes,
    ...instrumentRoutes,
    get<InvestPortfolioData>(
      INVEST_PORTFOLIO_PATH,
      forOwnAccount('vantu_invest', 'accountId', portfolio),
    ),
    get<Statement[]>(
      INVEST_DOCUMENT_PATHS.STATEMENTS,
      forOwnAccount('vantu_invest', 'accountId', statementsOf),
    ),
    get<TaxDocument[]>(
      INVEST_DOCUMENT_PATHS.TAX_DOCUMENTS,
      forOwnAccount('vantu_invest', 'accountId', taxDocumentsOf),
    ),
  ],
};
