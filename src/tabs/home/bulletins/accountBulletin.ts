import type { Bulletin } from '@/core/app/Bulletin';
import { canBeHandledByApp } from '@/core/links/canBeHandledByApp';
import { config } from '@/core/settings/config';

export type BulletinOptions = Partial<
  Pick<Bulletin, 'displayScreens' | 'isDismissible' | 'priority'>
>;

/** What the bulletins about a customer's own accounts have in common. */
export const accountBulletin = (product: 'CreditCard' | 'Loans', options: BulletinOptions) => ({
  product,
  backgroundColor: 'backgroundTertiary',
  headerColor: 'contentPrimary',
  subheaderColor: 'contentSecondary',
  isMarketingBulletin: false,
  displayScreens: '',
  isDismissible: false,
  priority: 1,
  ...options,
});

/** Nothing leads to a screen that the app lacks. */
export const linkIntoApp = (path: string) =>
  canBeHandledByApp(path) ? `https://${config.LINK_HOST}/${path}` : undefined;
