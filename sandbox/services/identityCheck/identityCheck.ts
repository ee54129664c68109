import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { openGet, openPost } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { inquiryOf } from './inquiries.ts';
import { inquiryPage } from './inquiryPage.ts';

type Decision = { session_token: string; is_passed: boolean };

/** Plays the firm that checks identities: whoever is in front of the page says how it ends. */
export const identityCheck: Service = {
  at: STAND_IN_PATHS.IDENTITY_CHECK,
  routes: [
    openGet('/inquiries/:id', inquiryPage),
    openPost<Decision>('/inquiries/:id/decision', ({ state, params, body }) => {
      inquiryOf(state, params.id, body.session_token).decide(body.is_passed);
    }),
  ],
};
