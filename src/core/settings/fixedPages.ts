import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { standInUrl } from './environment';
import { addresses, pages } from './settings';

/** The stand-in back end plays websites too. */
export const website = (address: string) =>
  standInUrl(address.replace('https:/', STAND_IN_PATHS.WEBSITES)) ?? address;

const VANTU_WEBSITE = website(pages.VANTU_WEBSITE_URL);
/**
 * The setting has to come without a slash at its end, because each path below brings its own: with
 * one, `/support` would turn into `//support`.
 */
const HELP_CENTER = website(pages.VANTU_HELP_URL);
const GROVANE = addresses.GROVANE_COM_MAIN_URL;
const VANTU_LEGAL = `${VANTU_WEBSITE}/legal`;
/**
 * The path may stay outside the call, since `website` swaps only the front of an address.
 * Agreements are split between this site and the one above, so the same ending,
 * `/terms-of-service`, leads to two different pages.
 */
const TAMLO_LEGAL = `${website(pages.TAMLO_WEBSITE_URL)}/legal`;
/**
 * One level below the other Tamlo terms: `/rewards` becomes `/legal/credit-card/rewards`. Moving
 * `TAMLO_LEGAL` moves these pages along with it.
 */
const CREDIT_CARD_LEGAL = `${TAMLO_LEGAL}/credit-card`;

/** Pages with fixed paths on our own sites and the shop chain's. */
export const fixedPages = {
  /** Help and articles. */
  VANTU_SUPPORT_URL: `${HELP_CENTER}/support`,
  VANTU_CONTACT_CUSTOMER_SERVICE_URL: `${HELP_CENTER}/contact`,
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

  /** Terms, agreements and notices of the maker and its products. */
  VANTU_TERMS_OF_SERVICE: `${VANTU_LEGAL}/terms-of-service`,
  VANTU_PRIVACY_NOTICE: `${VANTU_LEGAL}/privacy-notice`,
  VANTU_LICENSE: `${VANTU_LEGAL}/licenses`,
  VANTU_RATES_AND_FEES: `${VANTU_LEGAL}/rates-and-fees`,
  TAMLO_TERMS_OF_SERVICE: `${TAMLO_LEGAL}/terms-of-service`,
  TAMLO_PRIVACY_POLICY: `${TAMLO_LEGAL}/privacy-policy`,
  TAMLO_ESIGN_AGREEMENT: `${TAMLO_LEGAL}/e-sign-agreement`,
  TAMLO_WIRELESS_TERMS: `${TAMLO_LEGAL}/wireless`,

  VANTU_DEPOSIT_ACCOUNT_AGREEMENT: `${VANTU_LEGAL}/deposit-account-agreement`,
  VANTU_DEPOSIT_ACCOUNT_AGREEMENT_LEAD: `${VANTU_LEGAL}/deposit-account-agreement-lead`,
  VANTU_DEPOSIT_ACCOUNT_AGREEMENT_CCB: `${VANTU_LEGAL}/deposit-account-agreement-ccb`,
  BUILDER_CARD_AGREEMENT: `${VANTU_LEGAL}/builder-card-agreement`,
  BUILDER_CARD_AUTOPAY_AUTHORIZATION: `${VANTU_LEGAL}/builder-card-autopay`,
  VANTU_CB_DEPOSIT_AGREEMENT: `${VANTU_LEGAL}/credit-builder-deposit-agreement`,
  VANTU_CONSUMER_REPORT_SSA_AUTHORIZATION: `${VANTU_LEGAL}/consumer-report-ssa-authorization`,
  VANTU_LOAN_OFFER_TERMS_URL: `${VANTU_LEGAL}/loan-offer-terms`,
  VANTU_CRYPTO_AGREEMENT: `${VANTU_LEGAL}/crypto-agreement`,
  VANTU_INVEST_AGREEMENT: `${VANTU_LEGAL}/invest-agreement`,
  VANTU_CUSTOMER_RELATIONSHIP_SUMMARY: `${VANTU_LEGAL}/customer-relationship-summary`,
  ONBOARDING_GLOBAL_TRANSFERS_TERMS_URL: `${VANTU_LEGAL}/global-transfer-terms`,
  TAMLO_CREDIT_SCORE_URL: `${TAMLO_LEGAL}/credit-score`,

  TAMLO_POINTS_TERMS_AND_CONDITIONS: `${TAMLO_LEGAL}/points`,
  TAMLO_DEALS_TERMS_AND_CONDITIONS: `${TAMLO_LEGAL}/deals`,
  VANTU_DEBIT_REWARDS_TERMS: `${VANTU_LEGAL}/debit-rewards`,
  VANTU_CASH_REWARDS_PROGRAM_TERMS: `${VANTU_LEGAL}/cash-rewards`,
  GAS_REWARDS_TERMS_URL: `${VANTU_LEGAL}/gas-rewards`,
  LIFETIME_REWARDS_INTEREST_URL: `${VANTU_LEGAL}/savings-interest`,

  CREDIT_CARD_ELECTRONIC_COMMUNICATIONS_TERMS: `${CREDIT_CARD_LEGAL}/electronic-communications`,
  CREDIT_CARD_AUTOPAY_AUTHORIZATION: `${CREDIT_CARD_LEGAL}/autopay-authorization`,
  CREDIT_CARD_FOOC_REWARDS_TERMS: `${CREDIT_CARD_LEGAL}/rewards`,
  CREDIT_CARD_OFFER_TERMS_GROVANE_SPEND: `${CREDIT_CARD_LEGAL}/offer-grovane-spend`,
  CREDIT_CARD_OFFER_TERMS_PRE_QUAL_TIER_1: `${CREDIT_CARD_LEGAL}/offer-tier-1`,
  CREDIT_CARD_OFFER_TERMS_PRE_QUAL_TIER_2: `${CREDIT_CARD_LEGAL}/offer-tier-2`,
  CREDIT_CARD_OFFER_TERMS_COMBO: `${CREDIT_CARD_LEGAL}/offer-combo`,
  CREDIT_CARD_ACCEPTED_TERMS_GROVANE_SPEND: `${CREDIT_CARD_LEGAL}/accepted-grovane-spend`,
  CREDIT_CARD_ACCEPTED_TERMS_PRE_QUAL_TIER_1: `${CREDIT_CARD_LEGAL}/accepted-tier-1`,
  CREDIT_CARD_ACCEPTED_TERMS_PRE_QUAL_TIER_2: `${CREDIT_CARD_LEGAL}/accepted-tier-2`,

  /** Its pages may hold the app in a frame. */
  GROVANE_HOST_PAGE_URL: website(GROVANE),
  GRV_PLUS_LEARN_MORE_URL: website(`${GROVANE}/plus`),
  POS_LOAN_IN_STORE_ELIGIBLE_ITEMS: website(`${GROVANE}/pay-later/eligible-items`),
  VANTU_INSTORE_LOAN_ONBOARDING_URL_V2: `${VANTU_WEBSITE}/in-store-loan`,
  VANTU_GLOBAL_TRANSFER_URL: `${VANTU_WEBSITE}/in-store/global-transfer`,
  VANTU_INSTORE_ADD_MONEY_URL: `${VANTU_WEBSITE}/in-store/add-money`,
  LOAN_WEBSITE_URL: website(addresses.VANTU_WEB_URL),
  /** Our own pages around the card processor's, and those themselves. */
  CARD_PAGES_URL: website(addresses.VANTU_WEB_URL),
  CARD_WIDGETS_URL: website(addresses.MARQETA_WIDGET_HOST),
  GLOBAL_TRANSFER_CONSUMER_FINANCIAL_PROTECTION_BUREAU_WEBSITE: 'https://www.consumerfinance.gov',
};
