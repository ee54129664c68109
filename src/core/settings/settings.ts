/**
 * All that a deployment sets, each by an environment variable of this name with "EXPO_PUBLIC_" before it. The values are
 * written into the app when it is built, so none is secret; the bundler finds only names that stand here in full.
 * Node reads this file too, so it imports nothing.
 *
 * What is `needed` has to be given for customers, or there is no build. The values here are for everybody else.
 */
export const needed = {
  /** The three families of our back end: general, Halden and Crewline. */
  ZARROW_API_URL: process.env.EXPO_PUBLIC_ZARROW_API_URL || 'https://zarrow.vantu.example',
  HALDEN_API_URL: process.env.EXPO_PUBLIC_HALDEN_API_URL || 'https://halden.vantu.example',
  CREWLINE_API_URL: process.env.EXPO_PUBLIC_CREWLINE_API_URL || 'https://crewline.vantu.example',
  /** Merchants' logos and other pictures. */
  ASSET_BUCKET_URL: process.env.EXPO_PUBLIC_ASSET_BUCKET_URL || 'https://assets.vantu.example',

  /** The identity provider's host, who the app is there, and what its tokens are for. */
  AUTH0_DOMAIN: process.env.EXPO_PUBLIC_AUTH0_DOMAIN || 'auth.vantu.example',
  AUTH0_CLIENT_ID: process.env.EXPO_PUBLIC_AUTH0_CLIENT_ID || 'tamlo-mobile',
  AUTH0_AUDIENCE: process.env.EXPO_PUBLIC_AUTH0_AUDIENCE || 'https://api.vantu.example',
  AUTH0_ELEVATED_AUDIENCE:
    process.env.EXPO_PUBLIC_AUTH0_ELEVATED_AUDIENCE || 'https://elevated.vantu.example',
  AUTH0_KEY_AUDIENCE: process.env.EXPO_PUBLIC_AUTH0_KEY_AUDIENCE || 'https://key.vantu.example',
  ACCOUNT_RECOVERY_AUDIENCE:
    process.env.EXPO_PUBLIC_ACCOUNT_RECOVERY_AUDIENCE || 'https://account-recovery.vantu.example',
  /** What the names of our own claims in its tokens begin with. */
  CLAIM_NAMESPACE: process.env.EXPO_PUBLIC_CLAIM_NAMESPACE || 'https://vantu.example/',

  /** Hosts, without a scheme, whose links open in the app: today's, and the two before it. */
  LINK_HOST: process.env.EXPO_PUBLIC_LINK_HOST || 'link.tamlo.example',
  LINK_HOST_LEGACY_VANTU: process.env.EXPO_PUBLIC_LINK_HOST_LEGACY_VANTU || 'link.vantu.example',
  LINK_HOST_LEGACY_DROVANA:
    process.env.EXPO_PUBLIC_LINK_HOST_LEGACY_DROVANA || 'link.drovana.example',
  /** Hosts of Branch's links. */
  BRANCH_APPLINKS: process.env.EXPO_PUBLIC_BRANCH_APPLINKS || 'go.tamlo.example',
  BRANCH_APPLINKS_ALTERNATE:
    process.env.EXPO_PUBLIC_BRANCH_APPLINKS_ALTERNATE || 'go-alternate.tamlo.example',
  BRANCH_APPLINKS_ALTERNATE_VANTU:
    process.env.EXPO_PUBLIC_BRANCH_APPLINKS_ALTERNATE_VANTU || 'go-alternate.vantu.example',
  BRANCH_APPLINKS_CORE_VANTU:
    process.env.EXPO_PUBLIC_BRANCH_APPLINKS_CORE_VANTU || 'go-core.vantu.example',
  BRANCH_APPLINKS_VANTU: process.env.EXPO_PUBLIC_BRANCH_APPLINKS_VANTU || 'go.vantu.example',
  BRANCH_APPLINKS_TAMLO: process.env.EXPO_PUBLIC_BRANCH_APPLINKS_TAMLO || 'get.tamlo.example',

  /** The web front, with the pages around a card; the card processor's own pages, and who we are there. */
  WEB_URL: process.env.EXPO_PUBLIC_WEB_URL || 'https://web.vantu.example',
  MARQETA_WIDGET_HOST: process.env.EXPO_PUBLIC_MARQETA_WIDGET_HOST || 'https://widgets.example',
  MARQETA_APP_ID: process.env.EXPO_PUBLIC_MARQETA_APP_ID || '',

  /** VGS, which takes card data: its routes to the general back end and to Halden. */
  CARD_VAULT_ROUTE_ID: process.env.EXPO_PUBLIC_CARD_VAULT_ROUTE_ID || '',
  HALDEN_CARD_VAULT_ROUTE_ID: process.env.EXPO_PUBLIC_HALDEN_CARD_VAULT_ROUTE_ID || '',

  /** Google Places, which finds addresses. */
  MAPS_API_URL: process.env.EXPO_PUBLIC_MAPS_API_URL || 'https://maps.vantu.example/api',
  GOOGLE_API_KEY: process.env.EXPO_PUBLIC_GOOGLE_API_KEY || '',

  /** Contentful, where editors keep pictures. */
  CONTENTFUL_BASE_URL:
    process.env.EXPO_PUBLIC_CONTENTFUL_BASE_URL || 'https://content.vantu.example',
  CONTENTFUL_SPACE_ID: process.env.EXPO_PUBLIC_CONTENTFUL_SPACE_ID || 'tamlo',
  CONTENTFUL_ACCESS_TOKEN: process.env.EXPO_PUBLIC_CONTENTFUL_ACCESS_TOKEN || '',

  /** The chat with our own people, and hosts of the card issuer's, below which its test systems stand. */
  CHAT_PARTICIPANT_API_URL:
    process.env.EXPO_PUBLIC_CHAT_PARTICIPANT_API_URL || 'https://participant.chat.example',
  CREDIT_CARD_CHAT_HOST: process.env.EXPO_PUBLIC_CREDIT_CARD_CHAT_HOST || 'chat.osn.example',
  CREDIT_CARD_CHAT_API_HOST: process.env.EXPO_PUBLIC_CREDIT_CARD_CHAT_API_HOST || 'api.osn.example',

  /** Segment, which counts what customers do. */
  SEGMENT_WRITE_KEY: process.env.EXPO_PUBLIC_SEGMENT_WRITE_KEY || '',
  /** The group of those who want to hear of offers. */
  BRAZE_MARKETING_SUBSCRIPTION_GROUP_ID:
    process.env.EXPO_PUBLIC_BRAZE_MARKETING_SUBSCRIPTION_GROUP_ID || 'marketing-push',

  /** Our own sites, whose pages have fixed paths. */
  WEBSITE_URL: process.env.EXPO_PUBLIC_WEBSITE_URL || 'https://www.vantu.example',
  PRODUCT_WEBSITE_URL: process.env.EXPO_PUBLIC_PRODUCT_WEBSITE_URL || 'https://www.tamlo.example',
  HELP_CENTER_URL: process.env.EXPO_PUBLIC_HELP_CENTER_URL || 'https://help.vantu.example',
  APPLE_APP_STORE_URL:
    process.env.EXPO_PUBLIC_APPLE_APP_STORE_URL || 'https://app-store.example/tamlo',
  GOOGLE_PLAY_STORE_URL:
    process.env.EXPO_PUBLIC_GOOGLE_PLAY_STORE_URL || 'https://play-store.example/tamlo',

  /** The shop chain's site. */
  GROVANE_URL: process.env.EXPO_PUBLIC_GROVANE_URL || 'https://www.grovane.example',
  /** Partners' pages. */
  CREDIT_CARD_BENEFITS_URL:
    process.env.EXPO_PUBLIC_CREDIT_CARD_BENEFITS_URL ||
    'https://www.cardnetwork.example/benefits?gclid=invalid',
  OSTRANE_LOGIN_URL:
    process.env.EXPO_PUBLIC_OSTRANE_LOGIN_URL || 'https://www.ostrane.example/login',
  VOSTREL_USER_TERMS_URL:
    process.env.EXPO_PUBLIC_VOSTREL_USER_TERMS_URL || 'https://www.vostrel.example/terms',
  VOSTREL_PRIVACY_URL:
    process.env.EXPO_PUBLIC_VOSTREL_PRIVACY_URL || 'https://www.vostrel.example/privacy',
  VOSTREL_PAUSED_LOAN_URL:
    process.env.EXPO_PUBLIC_VOSTREL_PAUSED_LOAN_URL || 'https://www.vostrel.example/paused-loan',
  ZEROHASH_AGREEMENT_URL:
    process.env.EXPO_PUBLIC_ZEROHASH_AGREEMENT_URL || 'https://www.zerohash.example/user-agreement',
  ZEROHASH_DISCLOSURES_URL:
    process.env.EXPO_PUBLIC_ZEROHASH_DISCLOSURES_URL || 'https://www.zerohash.example/disclosures',
  ZEROHASH_PRIVACY_URL:
    process.env.EXPO_PUBLIC_ZEROHASH_PRIVACY_URL || 'https://www.zerohash.example/privacy',
  ZEROHASH_PRIVACY_EMAIL:
    process.env.EXPO_PUBLIC_ZEROHASH_PRIVACY_EMAIL || 'privacy@zerohash.example',
  DRIVEWEALTH_AGREEMENT_URL:
    process.env.EXPO_PUBLIC_DRIVEWEALTH_AGREEMENT_URL ||
    'https://www.drivewealth.example/customer-agreement',
  DRIVEWEALTH_RISK_DISCLOSURES_URL:
    process.env.EXPO_PUBLIC_DRIVEWEALTH_RISK_DISCLOSURES_URL ||
    'https://www.drivewealth.example/risk-disclosures',
  DRIVEWEALTH_ACCOUNT_AGREEMENT_URL:
    process.env.EXPO_PUBLIC_DRIVEWEALTH_ACCOUNT_AGREEMENT_URL ||
    'https://www.drivewealth.example/account-agreement',
  INVEST_MARKET_DATA_URL:
    process.env.EXPO_PUBLIC_INVEST_MARKET_DATA_URL || 'https://www.xignite.example',
  REMVIRA_URL: process.env.EXPO_PUBLIC_REMVIRA_URL || 'https://www.remvira.example',
  REMVIRA_HELP_URL: process.env.EXPO_PUBLIC_REMVIRA_HELP_URL || 'https://www.remvira.example/help',
  REMVIRA_PRIVACY_URL:
    process.env.EXPO_PUBLIC_REMVIRA_PRIVACY_URL || 'https://www.remvira.example/privacy',
  REMVIRA_TERMS_URL:
    process.env.EXPO_PUBLIC_REMVIRA_TERMS_URL || 'https://www.remvira.example/terms',
  ATOMIC_PRIVACY_URL:
    process.env.EXPO_PUBLIC_ATOMIC_PRIVACY_URL || 'https://www.atomic.example/privacy',
  PERSONA_BIOMETRIC_CONSENT_URL:
    process.env.EXPO_PUBLIC_PERSONA_BIOMETRIC_CONSENT_URL ||
    'https://www.persona.example/biometric-consent',
  PERSONA_PRIVACY_URL:
    process.env.EXPO_PUBLIC_PERSONA_PRIVACY_URL || 'https://www.persona.example/privacy',

  /** Telephone numbers, shown as they stand: our support, the card issuer's two lines, transfers abroad. */
  SUPPORT_PHONE: process.env.EXPO_PUBLIC_SUPPORT_PHONE || '(800) 555-0100',
  OSN_SUPPORT_PHONE: process.env.EXPO_PUBLIC_OSN_SUPPORT_PHONE || '(800) 555-0110',
  OSN_STEP_UPS_PHONE: process.env.EXPO_PUBLIC_OSN_STEP_UPS_PHONE || '(800) 555-0111',
  REMVIRA_PHONE: process.env.EXPO_PUBLIC_REMVIRA_PHONE || '(800) 555-0120',
};

export const neededOnPhones = {
  /** The web app's page around Pinwheel, which moves wages to the new account: `/pinwheel.html` at its address. */
  PINWHEEL_URL: process.env.EXPO_PUBLIC_PINWHEEL_URL || 'https://app.tamlo.example/pinwheel.html',
  /** LaunchDarkly, which says who sees what. */
  LAUNCHDARKLY_MOBILE_KEY: process.env.EXPO_PUBLIC_LAUNCHDARKLY_MOBILE_KEY || '',
  /** Knot, which puts the new card into shops' accounts: "production" or "development". */
  KNOT_CLIENT_ID: process.env.EXPO_PUBLIC_KNOT_CLIENT_ID || '',
  KNOT_ENVIRONMENT: process.env.EXPO_PUBLIC_KNOT_ENVIRONMENT || 'development',
};

export const neededInBrowsers = {
  LAUNCHDARKLY_CLIENT_SIDE_ID: process.env.EXPO_PUBLIC_LAUNCHDARKLY_CLIENT_SIDE_ID || '',
  /** The card vault, "tnt" and eight characters, and whether it is its "live" or its "sandbox" part. */
  CARD_VAULT_ID: process.env.EXPO_PUBLIC_CARD_VAULT_ID || 'tnt00000000',
  CARD_VAULT_ENVIRONMENT: process.env.EXPO_PUBLIC_CARD_VAULT_ENVIRONMENT || 'sandbox',
  /** Datadog, which hears of errors. */
  DATADOG_APPLICATION_ID: process.env.EXPO_PUBLIC_DATADOG_APPLICATION_ID || '',
  DATADOG_CLIENT_TOKEN: process.env.EXPO_PUBLIC_DATADOG_CLIENT_TOKEN || '',
  DATADOG_SITE: process.env.EXPO_PUBLIC_DATADOG_SITE || '',
};

export const optional = {
  /** Socure, which judges the risk of a phone that has its module. */
  SOCURE_KEY: process.env.EXPO_PUBLIC_SOCURE_KEY || '',
  /** The card vault's host, without a scheme, for pages that ask it by themselves. */
  CARD_VAULT_HOST: process.env.EXPO_PUBLIC_CARD_VAULT_HOST || '',
  /** Without one, Apple Pay is never offered. */
  APPLE_MERCHANT_ID: process.env.EXPO_PUBLIC_APPLE_MERCHANT_ID || '',

  CONTENTFUL_ENVIRONMENT: process.env.EXPO_PUBLIC_CONTENTFUL_ENVIRONMENT || 'master',
  /** Which of the card issuer's chats: "production", "staging" or "qa". */
  CREDIT_CARD_CHAT_ENV: process.env.EXPO_PUBLIC_CREDIT_CARD_CHAT_ENV || 'production',

  /** Hosts, with commas between them, to whose pages a customer may be sent back; else the shop chain's alone. */
  PARTNER_HOSTS: process.env.EXPO_PUBLIC_PARTNER_HOSTS || '',
  /** The site whose pages may hold the app in a frame; else the shop chain's. */
  HOST_PAGE_ORIGIN: process.env.EXPO_PUBLIC_HOST_PAGE_ORIGIN || '',

  /** Switches are on only when they are exactly "true". */
  CRYPTO_ENABLED: process.env.EXPO_PUBLIC_CRYPTO_ENABLED || 'true',
  CREDIT_CARD_AUTO_ENROLL_CREDIT_SCORE:
    process.env.EXPO_PUBLIC_CREDIT_CARD_AUTO_ENROLL_CREDIT_SCORE || 'true',
  /** The small web build that runs inside a partner's page. */
  SLIM_WEB: process.env.EXPO_PUBLIC_SLIM_WEB || '',
};

type ForTesters = Partial<
  Record<'DEBUG_USER_EMAIL' | 'DEBUG_PASSWORD' | 'TEST_DATA_API_URL', string>
>;

/**
 * Fills in the hosted sign-in page for a tester, and gives test accounts money. The bundler leaves out what it can tell
 * is never used, so the condition stands here in full: by one from another file, a customer's bundle would carry the
 * password unused.
 */
export const forTesters: ForTesters =
  process.env.EXPO_PUBLIC_APP_ENV === 'staging' ||
  process.env.EXPO_PUBLIC_APP_ENV === 'development' ||
  (process.env.NODE_ENV === 'development' && !process.env.EXPO_PUBLIC_APP_ENV)
    ? {
        DEBUG_USER_EMAIL: process.env.EXPO_PUBLIC_DEBUG_USER_EMAIL,
        DEBUG_PASSWORD: process.env.EXPO_PUBLIC_DEBUG_PASSWORD,
        TEST_DATA_API_URL: process.env.EXPO_PUBLIC_TEST_DATA_API_URL,
      }
    : {};
