import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { openPost } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

/** Plays Datadog. Tests read among the requests what it was told. */
export const monitoring: Service = {
  at: STAND_IN_PATHS.MONITORING,
  routes: [openPost('/api/v2/rum', () => ({}))],
};
