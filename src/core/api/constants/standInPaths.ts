/** Where the stand-in back end serves each outside service. */
export const STAND_IN_PATHS = {
  ZARROW: '/zarrow',
  HALDEN: '/halden',
  CREWLINE: '/vantucrewline',
  AUTH: '/auth',
  AUTH_LOGIN: '/auth/login',
  FLAGS: '/launchdarkly',
  PLACES: '/places',
  CONTENT: '/content',
  CARD_VAULT: '/vault',
  IDENTITY_CHECK: '/identity-check',
  BANK_LINKING: '/bank-linking',
  CARD_SWITCHER: '/card-switcher',
  DEVICE_WALLET: '/device-wallet',
  PAYROLL_SWITCHING: '/payroll-switching',
  MESSAGING: '/messaging',
  WEBSITES: '/websites',
} as const;
