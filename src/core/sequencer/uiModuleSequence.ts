const BalanceUIModuleSequence = [
  'delinquent-loan-alert',
  'cross-sell-interstitial',
  'vantu-cash-plus-interstitial',
  'post-onboarding-cross-sell-interstitial',
  'credit-card-interstitial',
  'popovers',
  'celebrations',
  'rewards-interstitial',
  'cashback-toasts',
] as const;

/** By landing screen, who may interrupt the customer there, and in what order. */
export const uiModuleSequence = {
  Balance: BalanceUIModuleSequence,
  WalletLanding: [
    'post-onboarding-cross-sell-interstitial',
    'tamlo-ecomm-vantu-cash-interstitial',
    'wallet-ftux-interstitial',
    'popovers',
    'wallet-dda-cross-sell-comparison-interstitial',
    'cashback-toasts',
  ],
  Discover: ['celebrations'],
  CreditBuilder: [],
  ProfileLanding: ['post-onboarding-cross-sell-interstitial'],
} as const;

export type SequencedScreen = keyof typeof uiModuleSequence;
export type UIModule = (typeof uiModuleSequence)[SequencedScreen][number];

export const sequencedScreens = ['Discover', 'Balance', 'WalletLanding'] as const;
