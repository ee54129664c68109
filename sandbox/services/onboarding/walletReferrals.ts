import type {
  CreatedHaldenReferral,
  NewReferral,
  ReferredApplication,
} from '@/domain/onboarding/wallet/endpoints';
import { TAMLO_BASE_URL } from '../../../src/core/api/constants/haldenConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { REFERRAL_PATHS } from '../../../src/domain/onboarding/wallet/endpoints.ts';
import { openPost, patch, post } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { applyForWallet, claimReferral, createReferral } from './referrals.ts';

const { REFERRALS, SUBMISSION } = REFERRAL_PATHS;

/** The wallet's own back end. It knows the general one's referrals by the ids of their applications. */
export const walletReferrals: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${TAMLO_BASE_URL}`,
  routes: [
    openPost<NewReferral, CreatedHaldenReferral>(REFERRALS, ({ state, body }) => {
      const { application_id, user } = createReferral(state, body.grovane_auth_code);
      return { referral_id: application_id, user };
    }),
    post<ReferredApplication, { application_status: string }>(
      `${SUBMISSION}/:id`,
      ({ state, customer, params, body }) =>
        applyForWallet(state, customer, { application_id: params.id, channel: body.channel }),
    ),
    patch(`${REFERRALS}/:id`, ({ state, customer, params }) =>
      claimReferral(state, customer, params.id ?? ''),
    ),
  ],
};
