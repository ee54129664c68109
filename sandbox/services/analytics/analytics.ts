import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { openGet, openPost } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

/** Plays Segment. Tests read among the requests what it was told. */
export const analytics: Service = {
  at: STAND_IN_PATHS.ANALYTICS,
  routes: [
    // Calls come several at a time or, each under the first letter of its kind, alone.
    openPost('/v1/:letter', () => ({ success: true })),
    // Phones ask for them before they send anything.
    openGet('/v1/projects/:key/settings', ({ params }) => ({
      integrations: { 'Segment.io': { apiKey: params.key } },
    })),
  ],
};
