import type { Bulletin } from '@/core/app/Bulletin';
import { canBeHandledByApp } from '@/core/links/canBeHandledByApp';
import '@/core/products/productStrings';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardAccount } from '@/modules/creditCard/account/useCreditCardAccount';
import { useCreditCardUserFeatures } from '@/modules/creditCard/account/useCreditCardUserFeatures';
import './strings';

export type BulletinOptions = Partial<
  Pick<Bulletin, 'displayScreens' | 'isDismissible' | 'priority'>
>;

const CREDIT_CARD_PATH = 'link/landing/home/credit-card';

const creditCardBulletin = (options: BulletinOptions) => ({
  product: 'CreditCard',
  backgroundColor: 'backgroundTertiary',
  headerColor: 'contentPrimary',
  subheaderColor: 'contentSecondary',
  isMarketingBulletin: false,
  displayScreens: '',
  isDismissible: false,
  priority: 1,
  ...options,
});

/** What the card is called. */
export const getProductType = (cardType?: string): string =>
  templateTs1(cardType === 'GROVANE_SPEND' ? 'grovaneSpend' : 'cashRewards');

export function useCreditCardClosedBulletin(options: BulletinOptions = {}) {
  const { feature: visible } = useCreditCardUserFeatures('can_view_closed_bulletin');
  const { cardType } = useCreditCardAccount();
  const bulletin: Bulletin = {
    ...creditCardBulletin(options),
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
    ...creditCardBulletin(options),
    id: 'creditCardBulletinPaymentOverdue',
    header: templateTs1('creditCardBulletinPaymentOverdueHeader'),
    subheader: templateTs1('creditCardBulletinPaymentOverdueSubheader'),
    buttonText: templateTs1('creditCardBulletinPaymentOverdueButton'),
    // Nothing leads to a screen that the app lacks.
    link: canBeHandledByApp(CREDIT_CARD_PATH)
      ? `https://${config.LINK_HOST}/${CREDIT_CARD_PATH}`
      : undefined,
  };
  return { bulletin, visible };
}
