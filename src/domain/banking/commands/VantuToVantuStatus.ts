/** How far a payment to a person has come. Those named external go to a phone number. */
export const VantuToVantuStatus = {
  INITIAL_EMPTY_STATUS: 'INITIAL_EMPTY_STATUS',
  MOVE_FUND_STARTED: 'MOVE_FUND_STARTED',
  MOVE_FUND_COMPLETED: 'MOVE_FUND_COMPLETED',
  MOVE_FUND_FAILED: 'MOVE_FUND_FAILED',
  /** Held until the sender has proven who they are. */
  MOVE_FUND_VERIFICATION_REQUIRED: 'MOVE_FUND_VERIFICATION_REQUIRED',
  EXTERNAL_MOVE_FUND_STARTED: 'EXTERNAL_MOVE_FUND_STARTED',
  EXTERNAL_MOVE_FUND_REQUESTED: 'EXTERNAL_MOVE_FUND_REQUESTED',
  /** The recipient has been told, and has yet to claim the money. */
  EXTERNAL_MOVE_FUND_IN_PROGRESS: 'EXTERNAL_MOVE_FUND_IN_PROGRESS',
  EXTERNAL_MOVE_FUND_EXPIRATION_REQUESTED: 'EXTERNAL_MOVE_FUND_EXPIRATION_REQUESTED',
} as const;
export type VantuToVantuStatus = keyof typeof VantuToVantuStatus;

export type VantuToVantuStatusReply = { status: VantuToVantuStatus };
