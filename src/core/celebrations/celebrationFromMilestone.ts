import type { ConfettiType } from 'vantu-ui/molecules/confetti/confettiAssets';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { checkVersionInRange } from '@/core/device/appVersion';
import type { Milestone, MilestoneName } from '@/core/milestones/endpoints';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getAppVersionNumber } from '@/platform/device/getAppVersionNumber';
import type { Celebration } from './useCelebration';
import './strings';

/** Celebrated also where the back end has no words for them. */
const TITLES: Partial<Record<MilestoneName, string>> = {
  VANTU_BIRTHDAY: 'celebrationBirthday',
  VANTU_ANNIVERSARY: 'celebrationAnniversary',
  GLOBAL_TRANSFER_FIRST_TRANSACTION: 'celebrationFirstTransferAbroad',
};

/** What to show for a milestone; nothing for one that was celebrated or has no celebration. */
export function celebrationFromMilestone(milestone: Milestone): Celebration | undefined {
  const { name, metadata = {}, is_celebrated, milestone_id } = milestone;
  const ownTitle = TITLES[name];
  const title = metadata.title || (ownTitle && templateTs1(ownTitle));
  if (is_celebrated || !title || isAppTooOldFor(milestone)) return undefined;
  const mainButton =
    metadata.buttonText || templateTs1(metadata.offerId ? 'celebrationTurnOnOffer' : 'done');
  return {
    eventName: name,
    confettiType: mapConfettiType(metadata.confettiType),
    showConfetti: true,
    milestoneIdentifiers: { milestone_id },
    dialogContent: {
      title,
      body: metadata.subtitle,
      icon: 'GenericRewardsBadge',
      product: mapProductType(metadata.productType),
      mainButton,
      mainButtonAnalytics: [
        'CelebratoryScreenCTA',
        {
          CelebratoryEvent: name,
          CelebratoryScreenButton: formatCelebrationButtonForAnalytics(mainButton),
        },
      ],
    },
  };
}

/** An older app may lack what the milestone celebrates. */
export const isAppTooOldFor = ({ metadata }: Milestone): boolean =>
  Boolean(metadata?.minAppVersion) &&
  !checkVersionInRange({
    currentVersion: getAppVersionNumber(),
    minVersion: metadata?.minAppVersion,
  });

const CONFETTI = new Map<string | undefined, ConfettiType>([
  ['Blue', 'azure'],
  ['Multi', 'multi'],
  ['Pink', 'pink'],
  ['Red', 'red'],
  ['Green', 'green'],
]);

/** The confetti for a colour as the milestones service names it. */
export const mapConfettiType = (color?: string): ConfettiType => CONFETTI.get(color) ?? 'azure';

const PRODUCTS = new Map<string | undefined, ProductName>([
  ['VantuBanking', 'Brand'],
  ['VantuCreditBuilder', 'CreditBuilder'],
  ['VantuCreditInsights', 'CreditScore'],
  ['VantuPosLoan', 'Loans'],
  ['VantuWallet', 'Wallet'],
  ['VantuPoints', 'Points'],
  ['VantuCrypto', 'Crypto'],
]);

/** The look for a product as the milestones service names it. */
export const mapProductType = (product?: string): ProductName => PRODUCTS.get(product) ?? 'Brand';

export const formatCelebrationButtonForAnalytics = <Label extends string | undefined>(
  label: Label,
) => label?.replace(/\s+/g, '') as Label;
