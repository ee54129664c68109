/** The name under which the identity provider knows the new passcode. */
export type PasscodeSet = { auth_properties: { username: string } };

/** Which last four digits prove who the customer is, with the field that answers each. */
export type PasscodeResetLastFourAnswer =
  | { type: 'LAST_FOUR_TIN'; last4_tin: string }
  | { type: 'LAST_FOUR_CARD'; last4_card: string }
  | { type: 'LAST_FOUR_WALLET_CARD'; last4_wallet_card: string };

export type PasscodeResetLastFourStatus = PasscodeResetLastFourAnswer['type'];

/** `decision_id` is that of the step being answered. */
export type PasscodeResetStepUp = { decision_id: string } & (
  | PasscodeResetLastFourAnswer
  /** Sent once the risk service has completed the decision. */
  | { type: 'IDENTITY_VERIFICATION' }
);

/**
 * What a customer who forgot the passcode must do next. The step just answered, again under the same
 * decision, means that the answer was wrong.
 */
export type PasscodeResetStep =
  | { status: PasscodeResetLastFourStatus | 'IDENTITY_VERIFICATION'; decision_id: string }
  | { status: 'SET_PASSCODE'; reset_token: string }
  | { status: 'DECLINED' };

export type PasscodeResetCommands = {
  /** With the token of a link, or of a finished proof, it needs no session. */
  START_PASSCODE_RESET(start: { reset_token?: string }): PasscodeResetStep;
  SUBMIT_PASSCODE_RESET_STEP_UP(answer: PasscodeResetStepUp): PasscodeResetStep;
  /** Takes the token of the step SET_PASSCODE. */
  RESET_PASSCODE(choice: { reset_token: string; passcode: string }): PasscodeSet;
};
