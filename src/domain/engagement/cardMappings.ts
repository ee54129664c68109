import * as v from 'valibot';
import type { SocialProofTile } from '@/core/store/slices/AppState';
import type { Bulletin } from '@/core/store/slices/bulletins';
import type { ContentCard } from '@/platform/messaging/MessagingClient';
import { isWeb } from '@/platform/os';
import {
  contentCardBulletinSchema,
  contentCardMarketingBulletinSchema,
  contentCardSocialProofSchema,
  contentCardWebBulletinSchema,
  contentCardWebMarketingBulletinSchema,
  matchBulletinPlatform,
} from './cardSchemas';

/** What the boards show of the cards, the most urgent first. Cards for anything else are left out. */
export const mapContentCardsToBulletins = (cards: ContentCard[]): Bulletin[] =>
  cards
    .flatMap((card) => tryMapToBulletin(card) ?? tryToMapToMarketingBulletin(card) ?? [])
    .sort((one, other) => one.priority - other.priority);

export function tryMapToBulletin(card: ContentCard): Bulletin | undefined {
  if (isWeb()) {
    const found = readCard(contentCardWebBulletinSchema, card);
    return found && { ...mapWebCard(found), image: found.extras.image, isMarketingBulletin: false };
  }
  const found = readCard(contentCardBulletinSchema, card);
  if (!found) return undefined;
  const { icon, pocketId } = found.extras;
  return { ...mapPhoneCard(found), image: icon, pocketId, isMarketingBulletin: false };
}

export function tryToMapToMarketingBulletin(card: ContentCard): Bulletin | undefined {
  if (isWeb()) {
    const found = readCard(contentCardWebMarketingBulletinSchema, card);
    return found && { ...mapWebCard(found), image: found.imageUrl, isMarketingBulletin: true };
  }
  const found = readCard(contentCardMarketingBulletinSchema, card);
  return found && { ...mapPhoneCard(found), image: found.image, isMarketingBulletin: true };
}

/** What stands on a card, when it is of the wanted kind and meant for this device. */
function readCard<Output extends { extras: { deviceType?: string } }>(
  schema: v.GenericSchema<unknown, Output>,
  card: ContentCard,
): Output | undefined {
  const { success, output } = v.safeParse(schema, card);
  return success && matchBulletinPlatform(output.extras.deviceType) ? output : undefined;
}

type PhoneCard =
  | v.InferOutput<typeof contentCardBulletinSchema>
  | v.InferOutput<typeof contentCardMarketingBulletinSchema>;
type WebCard =
  | v.InferOutput<typeof contentCardWebBulletinSchema>
  | v.InferOutput<typeof contentCardWebMarketingBulletinSchema>;

const mapPhoneCard = (card: PhoneCard) => ({
  ...mapCommonFields(card),
  subheader: card.cardDescription ?? '',
  buttonText: card.domain,
});

const mapWebCard = (card: WebCard) => ({
  ...mapCommonFields(card),
  subheader: card.description ?? '',
  buttonText: card.linkText,
});

const mapCommonFields = ({ extras, ...card }: PhoneCard | WebCard) => ({
  id: card.id,
  header: card.title ?? '',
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
  const found = readCard(contentCardSocialProofSchema, card);
  if (!found) return undefined;
  const { header, subheader, cta, deeplink, screen, product, deviceType } = found.extras;
  return {
    id: found.id,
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
