/*
 * Lists partner pages by joining a host constant and a path, or as whole addresses where a firm
 * has a single page. The partners' hosts are written out here, so neither an environment variable
 * nor a launch argument changes them.
 */
import { VANTU_WEBSITE } from './webHosts';

/**
 * None of these hosts ends in a slash, because the paths appended below begin with one.
 */
const GROVANE = 'https://www.grovane.example';
const VOSTREL = 'https://www.vostrel.example';
/**
 * Serves both as the firm's own website entry and as the base of its help, privacy and terms
 * pages, so a path added here would shift all four.
 */
const REMVIRA = 'https://www.remvira.example';
const ZERO_HASH = 'https://www.zerohash.example';
/**
 * `/customer-agreement` and `/account-agreement` below are two separate pages, so neither entry
 * can replace the other.
 */
const DRIVEWEALTH = 'https://www.drivewealth.example';
const PERSONA = 'https://www.persona.example';

/** Pages of the firms that stand behind a product, and of the authority that oversees transfers. */
export const partnerPageSettings = {
  GROVANE_COM_MAIN_URL: GROVANE,
  POS_LOAN_IN_STORE_ELIGIBLE_ITEMS: `${GROVANE}/pay-later/eligible-items`,
  VANTU_INSTORE_LOAN_ONBOARDING_URL_V2: `${VANTU_WEBSITE}/in-store-loan`,
  VANTU_GLOBAL_TRANSFER_URL: `${VANTU_WEBSITE}/in-store/global-transfer`,
  VANTU_INSTORE_ADD_MONEY_URL: `${VANTU_WEBSITE}/in-store/add-money`,

  OSTRANE_LOGIN_URL: 'https://www.ostrane.example/login',

  VOSTREL_USER_TERMS: `${VOSTREL}/terms`,
  VOSTREL_PRIVACY_NOTICE: `${VOSTREL}/privacy`,
  VOSTREL_PAUSED_LOAN_URL: `${VOSTREL}/paused-loan`,

  VANTU_ZEROHASH_AGREEMENT: `${ZERO_HASH}/user-agreement`,
  VANTU_ZEROHASH_DISCLOSURES: `${ZERO_HASH}/disclosures`,
  VANTU_ZEROHASH_PRIVACY_NOTICE: `${ZERO_HASH}/privacy`,

  VANTU_DRIVEWEALTH_AGREEMENT: `${DRIVEWEALTH}/customer-agreement`,
  VANTU_DRIVEWEALTH_RISK_DISCLOSURES: `${DRIVEWEALTH}/risk-disclosures`,
  DRIVEWEALTH_ACCOUNT_AGREEMENT: `${DRIVEWEALTH}/account-agreement`,
  INVEST_MARKET_DATA_URL: 'https://www.xignite.example',

  GLOBAL_TRANSFER_REMVIRA_WEBSITE: REMVIRA,
  GLOBAL_TRANSFER_REMVIRA_HELP_CENTER_WEBSITE: `${REMVIRA}/help`,
  GLOBAL_TRANSFER_REMVIRA_PRIVACY_NOTICE_URL: `${REMVIRA}/privacy`,
  GLOBAL_TRANSFER_REMVIRA_TERMS_AND_CONDITIONS_URL: `${REMVIRA}/terms`,
  GLOBAL_TRANSFER_CONSUMER_FINANCIAL_PROTECTION_BUREAU_WEBSITE: 'https://www.consumerfinance.gov',

  ATOMIC_PRIVACY_POLICY_URL: 'https://www.atomic.example/privacy',
  PERSONA_BIOMETRIC_CONSENT_AND_CLASS_ACTION_WAIVER_URL: `${PERSONA}/biometric-consent`,
  PERSONA_PRIVACY_POLICY_URL: `${PERSONA}/privacy`,
};
