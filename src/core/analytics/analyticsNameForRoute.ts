/**
 * Maps a route to the name its screen is reported under: some routes build it from their params,
 * others have a fixed name, and the rest keep their own. Signals of a visit and the load events of
 * its parts both pass through here, so they meet under one name.
 */
export type AnalyticsRoute = { name: string; params?: object };

/** What screens are told, as far as their names depend on it. */
type Params = {
  trackNamePrefix?: string;
  isRecurrent?: boolean;
  transferType?: string;
  closeOnSelect?: boolean;
};

const FIXED_NAMES = new Map([
  ['ReferralModal', 'Referral'],
  ['RedIdir', 'AboutPlus'],
  ['TransactionDetailsAboutFeeDetails', 'AboutThisFee'],
  ['ProfileLanding', 'Profile'],
  ['SupportChat', 'Help'],
  ['Balance', 'Home'],
  ['AccountNumbers', 'RoutingAndAccountNumbers'],
]);

/**
 * Keyed by unknown so that a missing transferType can be looked up too; it finds nothing.
 */
const ACCOUNT_SELECTOR_NAMES = new Map<unknown, string>([
  ['pocket-to-debit-card', 'TransferMoneyChooseADebitCardSheet'],
  ['debit-card-to-pocket', 'AddMoneyChooseADebitCardSheet'],
  ['pocket-to-external', 'TransferMoneyChooseABankSheet'],
  ['external-to-pocket', 'AddMoneyChooseABankSheet'],
  ['pocket-to-pocket', 'AddMoneyChooseABankSheet'],
]);

/** The name under which a screen is reported; for transfers it tells direction and recurrence. */
export function analyticsNameForRoute({ name, params = {} }: AnalyticsRoute): string {
  // The cast checks nothing at run time: params may hold anything.
  const { trackNamePrefix, isRecurrent, transferType, closeOnSelect } = params as Params;
  const recurring = isRecurrent ? 'Recurring' : '';

  switch (name) {
    case 'WebViewScreen':
      return `${trackNamePrefix ?? ''}WebView`;

    case 'SavePocketTransferAccountSelectorSheet':
    case 'TransferAccountSelectorSheet': {
      const selector = ACCOUNT_SELECTOR_NAMES.get(transferType);
      // 'pocket-to-debit-card' with isRecurrent true gives
      // 'RecurringTransferMoneyChooseADebitCardSheet'. Without the key, even a known type falls
      // back to the route's name.
      return selector && 'isRecurrent' in params ? recurring + selector : name;
    }

    case 'SavePocketTransferSourceSelectorSheet':
    case 'TransferSourceSelectorSheet':
      // Both keys must be present, though either may be false.
      if (!('isRecurrent' in params && 'closeOnSelect' in params)) return name;
      return recurring + (closeOnSelect ? 'Initial' : '') + name;

    case 'SavePocketGoalTransfer':
    case 'SavePocketTransferSpeedSelectorSheet':
    case 'AddMoney':
    case 'TransferMoney':
    case 'TransferSpeedSelectorSheet':
      return recurring + name;

    default:
      return FIXED_NAMES.get(name) ?? name;
  }
}
