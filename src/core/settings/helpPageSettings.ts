import { HELP_CENTER, VANTU_WEBSITE } from './webHosts';

/** Help, articles and store pages, opened in the browser. */
export const helpPageSettings = {
  VANTU_WEBSITE_URL: VANTU_WEBSITE,
  VANTU_SUPPORT_URL: `${HELP_CENTER}/support`,
  VANTU_CONTACT_CUSTOMER_SERVICE_URL: `${HELP_CENTER}/contact`,
  VANTU_HELP_URL: HELP_CENTER,
  VANTU_KEEP_YOUR_ACCOUNT_SAFE_PASSCODE_URL: `${HELP_CENTER}/keep-your-account-safe`,
  HELP_CENTER_APPLICATION_DENIED_URL: `${HELP_CENTER}/application-denied`,
  HELP_CENTER_CREDIT_SCORE_APPLICATION_DENIED_URL: `${HELP_CENTER}/credit-score-application-denied`,
  VANTU_CREDIT_SCORE_ONBOARDING_GUIDE: `${HELP_CENTER}/credit-score-guide`,
  CREDIT_BUILDER_ONBOARDING_DIRECT_DEPOSIT_URL: `${HELP_CENTER}/credit-builder-direct-deposit`,
  VANTU_OVERDRAFT_PROTECTION_URL: `${HELP_CENTER}/overdraft-protection`,

  VANTU_PLUS_URL: `${VANTU_WEBSITE}/cash-plus`,
  DIRECT_DEPOSIT_HELP_URL: `${HELP_CENTER}/direct-deposit`,
  DIRECT_DEPOSIT_GROVANE_ASSOCIATE: `${VANTU_WEBSITE}/direct-deposit/grovane-associate`,
  DIRECT_DEPOSIT_GROVANE_TESSEL: `${VANTU_WEBSITE}/direct-deposit/grovane-tessel`,
  FIND_AN_ATM_URL: `${VANTU_WEBSITE}/atm-finder`,

  FEES_ATM_URL: `${HELP_CENTER}/fees/atm`,
  FEES_BARCODE_URL: `${HELP_CENTER}/fees/barcode`,
  FEES_MAIL_A_CHECK_URL: `${HELP_CENTER}/fees/mail-a-check`,
  FEES_OCT_URL: `${HELP_CENTER}/fees/over-the-counter`,
  FEES_INSTANT_TRANSFER_URL: `${HELP_CENTER}/fees/instant-transfer`,

  VANTU_APPLE_APP_STORE_URL:
    process.env.EXPO_PUBLIC_APPLE_APP_STORE_URL ?? 'https://app-store.example/tamlo',
  VANTU_GOOGLE_PLAY_STORE_URL:
    process.env.EXPO_PUBLIC_GOOGLE_PLAY_STORE_URL ?? 'https://play-store.example/tamlo',
};
