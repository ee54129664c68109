import * as v from 'valibot';
import type { SocialProofTile } from '@/core/store/slices/AppState';
import type { Bulletin } from '@/core/store/slices/bulletins';
import type { ContentCard } from '@/platform/messaging/MessagingClient';
import {
  contentCardBulletinSchema,
  contentCardMarketingBulletinSchema,
  contentCardSocialProofSchema,
  matchBulletinPlatform,
} from './cardSchemas';

/** What the boards show of the cards, the most urgent first. Cards for anything else are left out. */
export const mapContentCardsToBulletins = (cards: ContentCard[]): Bulletin[] =>
  cards
    .flatMap((card) => tryMapToBulletin(card) ?? tryToMapToMarketingBulletin(card) ?? [])
    .sort((one, other) => one.priority - other.priority);

export function tryMapToBulletin(card: ContentCard): Bulletin | undefined {
  const { success, output } = v.safeParse(contentCardBulletinSchema, card);
  if (!success || !matchBulletinPlatform(output.extras.deviceType)) return undefined;
  const { icon, pocketId } = output.extras;
  return { ...mapCommonFields(output), image: icon, pocketId, isMarketingBulletin: false };
}

export function tryToMapToMarketingBulletin(card: ContentCard): Bulletin | undefined {
  const { success, output } = v.safeParse(contentCardMarketingBulletinSchema, card);
  if (!success || !matchBulletinPlatform(output.extras.deviceType)) return undefined;
  return { ...mapCommonFields(output), image: output.image, isMarketingBulletin: true };
}

type BulletinCard =
  | v.InferOutput<typeof contentCardBulletinSchema>
  | v.InferOutput<typeof contentCardMarketingBulletinSchema>;

const mapCommonFields = ({ extras, ...card }: BulletinCard) => ({
  id: card.id,
  header: card.title ?? '',
  subheader: card.cardDescription ?? '',
  buttonText: card.domain,
  link: card.url ?? undefined,
  product: extras.product,
  backgroundColor: extras.backgroundColor,
  headerColor: extras.titleTextColor,
  subheaderColor: extras.messageTextColor,
  displayScreens: extras.displayScreens,
  isDismissible: card.dismissible,
  priority: extras.sort,
  deviceType: extras.deviceType,
});

export function tryMapToSocialProofTile(card: ContentCard): SocialProofTile | undefined {
  const { success, output } = v.safeParse(contentCardSocialProofSchema, card);
  if (!success || !matchBulletinPlatform(output.extras.deviceType)) return undefined;
  const { header, subheader, cta, deeplink, screen, product, deviceType } = output.extras;
  return {
    id: output.id,
    header,
    subheader,
    buttonText: cta,
    link: deeplink,
    displayScreens: screen,
    product,
    deviceType,
    image: 'GenericNotifications',
    isDismissible: true,
    isMarketingBulletin: false,
  };
}
