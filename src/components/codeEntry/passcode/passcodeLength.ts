/**
 * The passcode texts say four in words, so change them together.
 */
export const PASSCODE_LENGTH = 4;
