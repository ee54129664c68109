import { BANKING_BASE_URL } from '../../../src/core/api/constants/generalConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { commandRoute, type Service } from '../../framework/service.ts';
import { documentRoutes } from './documents.ts';
import { pocketRoutes } from './pockets.ts';
import { transferBetweenPockets } from './pocketTransfers.ts';
import { transactionRoutes } from './transactions.ts';
import { userRoutes } from './users.ts';

export const banking: Service = {
  at: `${STAND_IN_PATHS.ZARROW}/${BANKING_BASE_URL}`,
  routes: [
    ...pocketRoutes,
    ...transactionRoutes,
    ...userRoutes,
    ...documentRoutes,
    commandRoute([transferBetweenPockets]),
  ],
};
