/** What the risk service takes and answers when an action needs a verified identity first. */

export const START_IDENTITY_VERIFICATION_COMMAND = 'START_IDENTITY_VERIFICATION';
/** Followed by the decision's id. */
export const STEP_UP_DECISION_STATE_PATH = '/step-up-decision-state';

export type StartIdentityVerificationBody = { decision_id: string; partner_bank?: string };

/** Lets this device resume the inquiry that the back end has made. */
export type IdentityVerificationReply = {
  persona_inquiry_id: string;
  persona_session_token: string;
};

export type StepUpDecisionReply = {
  /** "PENDING", "COMPLETED", or another word for a refusal. */
  step_up_decision_state?: string;
};
