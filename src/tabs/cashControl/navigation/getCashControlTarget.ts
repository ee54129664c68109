/*
 * Maps a menu item and what is known of the customer to a navigation target: the name of a
 * navigator, then the screen in it with its params. The mapping reads no store and navigates
 * nowhere itself; useCashControlNavigation gathers the CustomerSituation, calls
 * getCashControlTarget on a press and spreads the result into navigate. Most items have a fixed
 * screen, while a few choose between an introduction and the working screen by the customer's
 * flags. The result for a transfer differs from call to call, because it carries a fresh key, so
 * ask for a target once per press and not on render.
 */
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import type { CashControlTarget } from '@/domain/cashControl/cashControlRoutes';
import { createUuid } from '@/platform/createUuid';

/** What decides between the first screen of a flow and the one for customers who know it. */
export type CustomerSituation = {
  isPlusUser: boolean;
  canSendToPeople: boolean;
  hasExperimentalFlowToPeople: boolean;
  isGlobalTransferOnboarded: boolean;
  isBillPayCTASeen: boolean;
  isCardSwitchingSeen: boolean;
  /**
   * Asked per item, so a promotion of one item leaves the choice of screen for the others as it
   * is.
   */
  isPromoted: (id: CashControlItemId) => boolean;
};

/** Each call begins a transfer of its own. */
const startTransfer = (transferType: 'pocket-to-pocket' | 'debit-card-to-pocket') => ({
  transferType,
  fromAccountId: '',
  toAccountId: '',
  idempotencyKey: createUuid(),
});

/** Where an item leads; nowhere for one that opens no screen of the app. */
export function getCashControlTarget(
  id: CashControlItemId,
  customer: CustomerSituation,
): CashControlTarget | undefined {
  switch (id) {
    case 'add-money':
      return ['MoveMoney', { screen: 'AddMoney', params: startTransfer('debit-card-to-pocket') }];
    case 'transfer-money':
      return ['MoveMoney', { screen: 'TransferMoney', params: startTransfer('pocket-to-pocket') }];
    case 'transfer-funds':
      return ['MoveMoney', { screen: 'Transfer', params: startTransfer('pocket-to-pocket') }];
    case 'barcode-deposit-cash':
      return ['MoveMoney', { screen: 'CashBarcodeGeneration', params: { direction: 'to' } }];
    // Depends on isPlusUser alone; a promotion changes nothing here.
    case 'rdc-deposit-check':
      return [
        'MoveMoney',
        { screen: customer.isPlusUser ? 'CheckDepositV2' : 'CheckDepositCrossSellInterstitial' },
      ];
    case 'barcode-withdraw-cash':
      return ['MoveMoney', { screen: 'WithdrawCashLandingScreen' }];
    case 'mail-a-check':
      return ['MoveMoney', { screen: 'MailACheckAmountV2', params: { isEdit: false } }];
    case 'find-atm':
      return ['Profile', { screen: 'FindAnATM', params: {} }];
    // The introduction is skipped only when it has been seen and no promotion runs: seen and
    // promoted gives BillPayLanding again, seen and not promoted gives BillPay.
    case 'bill-pay':
      return [
        'MoveMoney',
        {
          screen:
            customer.isBillPayCTASeen && !customer.isPromoted(id) ? 'BillPay' : 'BillPayLanding',
        },
      ];
    case 'global-transfer-item':
      return ['GlobalTransfer', globalTransferScreen(customer)];
    case 'vantu-to-vantu-transfer':
      return ['MoveMoney', { screen: screenToPeople(customer) }];
    case 'payment-switch':
      return [
        'CardSwitcher',
        {
          screen:
            customer.isCardSwitchingSeen && !customer.isPromoted(id)
              ? 'Knot'
              : 'CardSwitcherInterstitial',
        },
      ];
    case 'vantu-crewline-fennix-deposit':
      return ['MoveMoney', { screen: 'FennixDepositAmount' }];
    case 'direct-deposit':
      return ['MoveMoney', { screen: 'DirectDeposit', params: {} }];
    case 'linked-accounts':
      return ['MoveMoney', { screen: 'LinkedAccounts' }];
    case 'recurring-transfers':
      return ['MoveMoney', { screen: 'RecurringTransfers' }];
    // The caller must check for undefined before it spreads the target into navigate.
    case 'ctx-transfer-to-pocket':
    case 'ctx-transfer-from-pocket':
      return undefined;
  }
}

/** A promotion is explained on the first screen, also to those who have seen it. */
function globalTransferScreen({ isPromoted, isGlobalTransferOnboarded }: CustomerSituation) {
  // Also handed to the screen as a param: a newcomer without a promotion arrives there with false,
  // an onboarded customer only ever with true.
  const canSeeFTUXScreenAgain = isPromoted('global-transfer-item');
  return isGlobalTransferOnboarded && !canSeeFTUXScreenAgain
    ? ({ screen: 'GlobalTransferCountrySelectScreen' } as const)
    : ({ screen: 'GlobalTransferFTUXScreen', params: { canSeeFTUXScreenAgain } } as const);
}

/**
 * The right to send wins over the experiment: with both flags true the recipient search opens, and
 * hasExperimentalFlowToPeople only picks the landing page for those who can't send yet.
 */
function screenToPeople({ canSendToPeople, hasExperimentalFlowToPeople }: CustomerSituation) {
  if (canSendToPeople) return 'VantuToVantuRecipientSearch';
  return hasExperimentalFlowToPeople ? 'VantuToVantuLandingV2' : 'VantuToVantuLanding';
}
