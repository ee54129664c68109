import { ONBOARDING_BASE_URL } from '../../../src/core/api/constants/generalConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  WHO_AM_I_PATH,
  type WhoAmI,
  WhoAmIStatus,
} from '../../../src/domain/onboarding/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

function whoIs({ enrollments, phone }: Customer): WhoAmI {
  const held = enrollments.peek();
  const entryOf = (isHeld: boolean) => ({
    status: isHeld ? WhoAmIStatus.OnboardingComplete : WhoAmIStatus.NotFound,
    has_app_access: isHeld,
  });
  const hasChecking = 'vantu_banking' in held;
  return {
    products: {
      demand_deposit_accounts: {
        ...entryOf(hasChecking),
        application_id: hasChecking ? `application-${phone}` : undefined,
      },
      pos_loan: { has_app_access: 'vantu_pos_loan' in held, active_applications: [] },
      vantu_wallet: entryOf('vantu_wallet' in held),
    },
  };
}

export const onboarding: Service = {
  at: `${STAND_IN_PATHS.ZARROW}/${ONBOARDING_BASE_URL}`,
  routes: [get<WhoAmI>(WHO_AM_I_PATH, ({ customer }) => whoIs(customer))],
};
