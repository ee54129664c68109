export const VANTU_TO_VANTU_NOTE_MAX_LENGTH = 100;

/** Whether the money goes to someone who uses the app, or to a phone number. */
export const VANTU_TO_VANTU_TRANSFER_TYPE = {
  InternalSend: 'INTERNAL_SEND',
  ExternalSend: 'EXTERNAL_SEND',
} as const;

export type VantuToVantuTransferType =
  (typeof VANTU_TO_VANTU_TRANSFER_TYPE)[keyof typeof VANTU_TO_VANTU_TRANSFER_TYPE];

/** What a card gave in part needs this long to reach the pocket. */
export const DEBIT_AFT_PARTIAL_CAPTURE_DELAY_MS = 1500;

/** Lets the sheet close before the check mark celebrates the transfer. */
export const CHECKMARK_ANIMATION_DELAY_MS = 500;
export const CHECKMARK_ANIMATION_DELAY_WEB_MS = 300;

/** How often, and how many times at most, the pockets are read until a new goal is among them. */
export const CREATE_GOAL_MUTATION_POLLING_INTERVAL_MS = 1000;
export const CREATE_GOAL_POLLING_MAX_ITERATION = 15;
