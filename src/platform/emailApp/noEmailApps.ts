/** The message of the error that `openInbox` throws on a phone without an e-mail app. */
export const NO_EMAIL_APPS = 'No email apps available';
