import {
  USER_FEATURES_BASE_URL,
  USER_FEATURES_BASE_VERSION,
} from '../../../src/core/api/constants/haldenConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

/** How each customer came to a product, in a section per product. */
export const userFeatures: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${USER_FEATURES_BASE_URL}/${USER_FEATURES_BASE_VERSION}`,
  routes: [get('/users/:userId', () => ({ cash: {} }))],
};
