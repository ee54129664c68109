import type { Target } from '@/core/navigation/Target';

/** Grovane's number with the service that tells merchants of a new card. */
const KNOT_GROVANE_MERCHANT_ID = 45;

type ChecklistStep = {
  titleKey: string;
  /** The screen where it is done, if there is one. */
  target?: Target;
};

/** By what the campaign calls them. */
const STEPS = new Map<string, ChecklistStep>([
  [
    'ACTIVATE_CARD',
    {
      titleKey: 'creditCardChecklistActivate',
      target: ['CreditCardStack', { screen: 'CreditCardActivateCardViaCvc' }],
    },
  ],
  ['ADD_TO_WALLET', { titleKey: 'creditCardChecklistWallet' }],
  ['FIRST_PURCHASE', { titleKey: 'creditCardChecklistPurchase' }],
  [
    'SET_UP_AUTOPAY',
    {
      titleKey: 'creditCardChecklistAutopay',
      target: ['CreditCardSettingsStack', { screen: 'CreditCardAutopaySettings' }],
    },
  ],
  [
    'LINK_GROVANE_PLUS',
    {
      titleKey: 'creditCardChecklistMembership',
      target: ['CreditCardSettingsStack', { screen: 'CreditCardLinkGRVPlus' }],
    },
  ],
  [
    'SWITCH_PAYMENTS',
    {
      titleKey: 'creditCardChecklistSwitch',
      target: [
        'CardSwitcher',
        { screen: 'CreditCardKnot', params: { merchantId: String(KNOT_GROVANE_MERCHANT_ID) } },
      ],
    },
  ],
]);

/** Nothing for a step that this version of the app doesn't know. */
export const findChecklistStep = (action: string) => STEPS.get(action);
