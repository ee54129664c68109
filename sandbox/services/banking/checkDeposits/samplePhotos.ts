import { checkDepositMocks } from '../../../../src/platform/checkCamera/checkDepositMocks.ts';

/** Both sides of a check, for deposits that nobody photographed. */
export const SAMPLE_PHOTOS = {
  front_base64_image: checkDepositMocks.frontCheckAcceptable,
  back_base64_image: checkDepositMocks.backCheckAcceptable,
};
