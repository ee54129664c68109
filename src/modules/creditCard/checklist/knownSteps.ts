/** Grovane's number with the service that tells merchants of a new card. */
const KNOT_GROVANE_MERCHANT_ID = 45;

type ChecklistStep = {
  titleKey: string;
  /** The screen where it is done, if there is one. */
  target?: { stack: string; screen: string; params?: object };
};

const settings = (screen: string) => ({ stack: 'CreditCardSettingsStack', screen });

/** By what the campaign calls them. */
const STEPS = new Map<string, ChecklistStep>([
  [
    'ACTIVATE_CARD',
    {
      titleKey: 'creditCardChecklistActivate',
      target: { stack: 'CreditCardStack', screen: 'CreditCardActivateCardViaCvc' },
    },
  ],
  ['ADD_TO_WALLET', { titleKey: 'creditCardChecklistWallet' }],
  ['FIRST_PURCHASE', { titleKey: 'creditCardChecklistPurchase' }],
  [
    'SET_UP_AUTOPAY',
    { titleKey: 'creditCardChecklistAutopay', target: settings('CreditCardAutopaySettings') },
  ],
  [
    'LINK_GROVANE_PLUS',
    { titleKey: 'creditCardChecklistMembership', target: settings('CreditCardLinkGRVPlus') },
  ],
  [
    'SWITCH_PAYMENTS',
    {
      titleKey: 'creditCardChecklistSwitch',
      target: {
        stack: 'CardSwitcher',
        screen: 'CreditCardKnot',
        params: { merchantId: String(KNOT_GROVANE_MERCHANT_ID) },
      },
    },
  ],
]);

/** Nothing for a step that this version of the app doesn't know. */
export const findChecklistStep = (action: string) => STEPS.get(action);
