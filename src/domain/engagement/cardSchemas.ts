import * as v from 'valibot';
import { isNumericString } from '@/core/format/text';
import { isAndroid, isIOS, isWeb } from '@/platform/os';

export const requiredText = v.pipe(v.string(), v.nonEmpty());
export const optionalText = v.optional(v.string());

const cardEntries = {
  id: requiredText,
  dismissible: v.boolean(),
  title: optionalText,
  url: v.nullish(v.string()),
};

/* A browser gets the same cards as a phone, with other names for some of what stands on them. */
const phoneEntries = { ...cardEntries, cardDescription: optionalText, domain: optionalText };
const webEntries = { ...cardEntries, description: optionalText, linkText: optionalText };

const bulletinExtras = {
  displayScreens: requiredText,
  sort: v.pipe(requiredText, v.check(isNumericString), v.transform(Number)),
  backgroundColor: requiredText,
  titleTextColor: requiredText,
  messageTextColor: requiredText,
  product: optionalText,
  deviceType: optionalText,
};
const plainBulletinExtras = { ...bulletinExtras, bulletinType: v.literal('bulletin') };
const marketingBulletinExtras = v.object({
  ...bulletinExtras,
  bulletinType: v.literal('marketingBulletin'),
});

export const contentCardBulletinSchema = v.object({
  ...phoneEntries,
  extras: v.object({ ...plainBulletinExtras, icon: optionalText, pocketId: optionalText }),
});

export const contentCardWebBulletinSchema = v.object({
  ...webEntries,
  extras: v.object({ ...plainBulletinExtras, image: optionalText }),
});

export const contentCardMarketingBulletinSchema = v.object({
  ...phoneEntries,
  image: requiredText,
  extras: marketingBulletinExtras,
});

export const contentCardWebMarketingBulletinSchema = v.object({
  ...webEntries,
  imageUrl: requiredText,
  extras: marketingBulletinExtras,
});

export const contentCardSocialProofSchema = v.object({
  id: requiredText,
  extras: v.object({
    bulletinType: v.literal('SocialProof'),
    screen: requiredText,
    header: requiredText,
    subheader: requiredText,
    cta: optionalText,
    deeplink: optionalText,
    product: optionalText,
    deviceType: optionalText,
  }),
});

/** A card that names no device is meant for all of them. */
export function matchBulletinPlatform(deviceType = ''): boolean {
  switch (deviceType.trim().toLowerCase()) {
    case '':
      return true;
    case 'android':
      return isAndroid();
    case 'ios':
      return isIOS();
    case 'web':
      return isWeb();
    default:
      return false;
  }
}
