import { randomUUID } from 'node:crypto';
import { RISK_BASE_URL } from '../../../src/core/api/constants/generalConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  type IdentityVerificationReply,
  START_IDENTITY_VERIFICATION_COMMAND,
  STEP_UP_DECISION_STATE_PATH,
  type StartIdentityVerificationBody,
  type StepUpDecisionReply,
} from '../../../src/core/risk/endpoints.ts';
import { openGet } from '../../framework/route.ts';
import { commandRoute, openCommand, type Service } from '../../framework/service.ts';
import { decisionOf } from './decisions.ts';

const READS_BEFORE_DECISION = 2;

/** The inquiry itself runs with another firm, so here it counts as passed once it has begun. */
const startIdentityVerification = openCommand<
  StartIdentityVerificationBody,
  IdentityVerificationReply
>(START_IDENTITY_VERIFICATION_COMMAND, ({ state, body }) => {
  decisionOf(state, body.decision_id).state.change(() => 'COMPLETED', {
    afterReads: READS_BEFORE_DECISION,
  });
  return {
    persona_inquiry_id: `inq_${randomUUID()}`,
    persona_session_token: randomUUID(),
  };
});

/** Who forgot the passcode has no session yet: the decision's id is what lets them in. */
export const risk: Service = {
  at: `${STAND_IN_PATHS.ZARROW}/${RISK_BASE_URL}`,
  routes: [
    commandRoute([], [startIdentityVerification]),
    openGet<StepUpDecisionReply>(`${STEP_UP_DECISION_STATE_PATH}/:id`, ({ state, params }) => ({
      step_up_decision_state: decisionOf(state, params.id).state.read(),
    })),
  ],
};
