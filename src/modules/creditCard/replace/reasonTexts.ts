/*
 * Turns the reason for a replacement, and for the bullets also the card type, into the texts the
 * customer reads. The functions share no state and don't call each other; what they have in common
 * is the string table, which the import of './strings' fills.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardCardType } from '@/domain/creditCard/endpoints';
import type { CreditCardReplaceReason } from '../settings/routes';
import './strings';

/**
 * There is no default case, so with strict null checks a reason added to the type stops this from
 * compiling until it has a title.
 */
export function getReplaceReasonTitle(reason: CreditCardReplaceReason): string {
  switch (reason) {
    case 'damaged':
      return templateTs1('creditCardReplaceDamagedTitle');
    case 'lost':
      return templateTs1('creditCardReplaceLostTitle');
    case 'stolen':
      return templateTs1('creditCardReplaceStolenTitle');
  }
}

/** What is asked before the card is closed. */
export function getReplaceReasonConfimationProps(reason: CreditCardReplaceReason) {
  if (reason === 'damaged') {
    return {
      header: templateTs1('creditCardReplaceDamagedConfirmHeader'),
      subheader: templateTs1('creditCardReplaceDamagedConfirmText'),
    };
  }
  // Lost and stolen differ only in the header. A further reason would end up here with the stolen
  // header, and the compiler wouldn't object.
  return {
    header:
      reason === 'lost'
        ? templateTs1('creditCardReplaceLostConfirmHeader')
        : templateTs1('creditCardReplaceStolenConfirmHeader'),
    subheader: templateTs1('creditCardReplaceClosedConfirmText'),
  };
}

/** What a new card means. Only the cash-rewards card has a virtual one to go on with. */
export function getReasonBullets(reason: CreditCardReplaceReason, cardType?: CreditCardCardType) {
  // A condition that doesn't hold leaves false in its place, and the filter drops it without
  // disturbing the order. Stolen with CASH_REWARDS gives five bullets; damaged without a card type
  // gives three: damaged closed, arrival, account. The string key doubles as test id.
  return [
    reason === 'damaged' ? 'creditCardReplaceBulletDamagedClosed' : 'creditCardReplaceBulletClosed',
    'creditCardReplaceBulletArrival',
    cardType === 'CASH_REWARDS' && 'creditCardReplaceBulletVirtual',
    reason === 'stolen' && 'creditCardReplaceBulletActivity',
    'creditCardReplaceBulletAccount',
  ]
    .filter((key) => key !== false)
    .map((key) => ({ testID: key, text: templateTs1(key) ?? '' }));
}
