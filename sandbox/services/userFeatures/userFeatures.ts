import type {
  USER_FEATURES_BASE_URL,
  USER_FEATURES_BASE_VERSION,
} from '@/core/api/constants/haldenConstants';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

const PATH: `/${typeof USER_FEATURES_BASE_URL}/${typeof USER_FEATURES_BASE_VERSION}` =
  '/user-features/v1';

/** How each customer came to a product, in a section per product. */
export const userFeatures: Service = {
  at: `${STAND_IN_PATHS.HALDEN}${PATH}`,
  routes: [get('/users/:userId', () => ({ cash: {} }))],
};
