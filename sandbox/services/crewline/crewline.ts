import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  CREWLINE_BASE_URL,
  CREWLINE_PATHS,
  type CrewlineAdvanceEligibility,
} from '../../../src/domain/crewline/endpoints.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { earningsOf } from './earnings.ts';

/** Lets customers have part of their pay before payday. */
export const crewline: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${CREWLINE_BASE_URL}`,
  routes: [
    get<CrewlineAdvanceEligibility>(CREWLINE_PATHS.ADVANCE_ELIGIBILITY, ({ customer }) => {
      const { status, least, available, left } = earningsOf(customer);
      return {
        advancingEligibilityStatus: status,
        advanceMinimum: least,
        advanceMaximum: available,
        advancesRemaining: left,
        unlimitedAdvances: false,
      };
    }),
  ],
};
