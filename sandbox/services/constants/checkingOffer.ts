import type { BankComparison, CheckingOfferConstants } from '@/domain/crossSell/endpoints';

const TERMS = 'https://legal.tamlo.example';

const PAID_EARLY =
  'When your pay arrives depends on when your employer sends it. Early means up to 2 days before payday.';

/** What customers of the wallet are told of a checking account. */
export const checkingOffer: CheckingOfferConstants = {
  tamlo_vantu_cash_cross_sell_interstitial_benefits: {
    title: 'A checking account that goes with your wallet',
    subtitle: 'Opening it takes a few minutes and costs nothing.',
    benefits: [
      {
        icon: 'GenericRewardsBadge',
        title: 'Cash back at stores you love',
        subtitle: 'Turn on an offer, pay with your card, and the money is yours.',
      },
      {
        icon: 'CashControlDirectDeposit',
        title: 'Your pay, up to 2 days early¹',
        subtitle: 'Have it sent to your account.',
      },
      {
        icon: 'GenericNoFees',
        title: 'No monthly fee',
        subtitle: 'And no minimum balance.',
      },
    ],
    disclosures: [[PAID_EARLY]],
  },
  tamlo_vantu_cash_cross_sell_interstitial_benefits_v2: {
    benefits: [
      {
        icon: 'GenericMoney',
        title: 'Turn points into money',
        subtitle: 'Move what you’ve earned to your account whenever you like.',
      },
      {
        icon: 'GenericRewardsBadge',
        title: 'Earn twice',
        subtitle: 'Add cash back from your card to the points from your wallet.',
      },
      {
        icon: 'GenericNoFees',
        title: 'No monthly fee',
        subtitle: 'And no minimum balance.',
      },
    ],
    extra_bonus: { enabled: false, text: 'Open an account and get 500 extra points' },
    disclaimer: {
      cash_back_as_points: [
        'Cash back goes to your checking account. See the',
        { text: 'rewards terms', url: `${TERMS}/cash-rewards` },
      ],
      offer_term: [
        'For a limited time, and only while you have the offer turned on. See the',
        { text: 'offer terms', url: `${TERMS}/offers` },
      ],
    },
  },
};

export const bankComparison: BankComparison = {
  features: [
    'No monthly fee',
    'Pay up to 2 days early',
    'Cash back with your debit card',
    'Turns points into money',
    'Minimum balance',
  ],
  banks: [
    { name: 'Big banks', values: [false, false, false, false, '$500'] },
    { name: 'Tamlo', is_ours: true, values: [true, true, true, true, 'None'] },
    { name: 'Online banks', values: [true, true, false, false, 'None'] },
  ],
};
