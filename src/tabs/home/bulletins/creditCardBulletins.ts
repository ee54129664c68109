import type { Bulletin } from '@/core/app/Bulletin';
import '@/core/products/productStrings';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import { useCreditCardUserFeatures } from '@/domain/creditCard/useCreditCardUserFeatures';
import { accountBulletin, type BulletinOptions, linkIntoApp } from './accountBulletin';
import './strings';

/** What the card is called. */
export const getProductType = (cardType?: string): string =>
  templateTs1(cardType === 'GROVANE_SPEND' ? 'grovaneSpend' : 'cashRewards');

export function useCreditCardClosedBulletin(options: BulletinOptions = {}) {
  const { feature: visible } = useCreditCardUserFeatures('can_view_closed_bulletin');
  const { cardType } = useCreditCardAccount();
  const bulletin: Bulletin = {
    ...accountBulletin('CreditCard', options),
    id: 'creditCardClosedBulletin',
    header: templateTs1('creditCardBulletinClosedHeader', { cardType: getProductType(cardType) }),
    subheader: templateTs1('creditCardBulletinClosedSubheader'),
    image: 'AccountSupport',
  };
  return { bulletin, visible };
}

export function useCreditCardBulletinPaymentOverdue(options: BulletinOptions = {}) {
  const { feature: visible } = useCreditCardUserFeatures('can_view_past_due_bulletin');
  const bulletin: Bulletin = {
    ...accountBulletin('CreditCard', options),
    id: 'creditCardBulletinPaymentOverdue',
    header: templateTs1('creditCardBulletinPaymentOverdueHeader'),
    subheader: templateTs1('creditCardBulletinPaymentOverdueSubheader'),
    buttonText: templateTs1('creditCardBulletinPaymentOverdueButton'),
    link: linkIntoApp('link/landing/home/credit-card'),
  };
  return { bulletin, visible };
}
