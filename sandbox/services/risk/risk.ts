import { RISK_BASE_URL } from '../../../src/core/api/constants/generalConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  type IdentityVerificationReply,
  START_IDENTITY_VERIFICATION_COMMAND,
  STEP_UP_DECISION_STATE_PATH,
  type StartIdentityVerificationBody,
  type StepUpDecisionReply,
} from '../../../src/core/identityCheck/endpoints.ts';
import { openGet } from '../../framework/route.ts';
import { commandRoute, openCommand, type Service } from '../../framework/service.ts';
import { prepareInquiry } from '../identityCheck/inquiries.ts';
import { decisionOf } from './decisions.ts';

const READS_BEFORE_DECISION = 2;

/** The decision follows a little after the identity check. */
const startIdentityVerification = openCommand<
  StartIdentityVerificationBody,
  IdentityVerificationReply
>(START_IDENTITY_VERIFICATION_COMMAND, ({ state, body }) => {
  const decision = decisionOf(state, body.decision_id);
  return prepareInquiry(state, (isPassed) =>
    decision.state.change(() => (isPassed ? 'COMPLETED' : 'DECLINED'), {
      afterReads: READS_BEFORE_DECISION,
    }),
  );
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
