/** Loaded together: whoever has taken the first step needs the others next. */
export { MailACheckAddressManualScreen } from './MailACheckAddressManualScreen';
export { MailACheckAmountScreen } from './MailACheckAmountScreen';
export { MailACheckAmountV2Screen } from './MailACheckAmountV2Screen';
export { MailACheckExitModal } from './MailACheckExitModal';
export { MailACheckEditNameScreen, MailACheckNameScreen } from './nameScreens';
export { MailACheckReviewScreen } from './review/MailACheckReviewScreen';
