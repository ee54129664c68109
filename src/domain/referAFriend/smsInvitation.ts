import { cleanPhoneNumber } from '@/core/format/phone';
import {
  PRODUCT_QUERY_PARAM_KEY,
  REFERRAL_CODE_QUERY_PARAM_KEY,
  REFERRER_CAMPAIGN_ID_QUERY_PARAM_KEY,
} from '@/core/links/queryParamKeys';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { config } from '@/core/settings/config';
import { isAndroid } from '@/platform/os';
import { openSmsComposer } from '@/platform/textMessages/openSmsComposer';

type Referral = { referralCode: string; campaignId: string };

/** Where a friend learns what they were invited to, and signs up for a checking account. */
export const getReferralLink = ({ referralCode, campaignId }: Referral): string =>
  `https://${config.LINK_HOST}/link/refer-a-friend?${new URLSearchParams({
    [PRODUCT_QUERY_PARAM_KEY]: PRODUCT_TYPES.VANTU_BANKING,
    [REFERRAL_CODE_QUERY_PARAM_KEY]: referralCode,
    [REFERRER_CAMPAIGN_ID_QUERY_PARAM_KEY]: campaignId,
  })}`;

/** The address of a new text message. A link in it has to end it. */
export function buildSmsUri(phoneNumber: string, message: string): string {
  const separator = isAndroid() ? '?' : '&';
  const body = encodeURIComponent(withEncodedLink(message));
  return `sms:${cleanPhoneNumber(phoneNumber)}${separator}body=${body}`;
}

/** Other apps take a link up to the first blank, so its query must have none. */
function withEncodedLink(message: string): string {
  const start = message.indexOf('http');
  if (start < 0) return message;
  const [address = '', query] = message.slice(start).split('?');
  const search = query && `?${new URLSearchParams(query)}`;
  return `${message.slice(0, start)}${address}${search ?? ''}`;
}

type SmsInvitation = {
  phoneNumber: string;
  body: string;
  /** For a device without an app for text messages. */
  onFallback?: () => unknown;
  onError?: (error: unknown) => void;
};

/** Opens the phone's text messages with everything written; it is the customer who sends it. */
export async function createRefereeSmsIntent(invitation: SmsInvitation): Promise<void> {
  const { phoneNumber, body, onFallback, onError } = invitation;
  try {
    if (!(await openSmsComposer(buildSmsUri(phoneNumber, body)))) await onFallback?.();
  } catch (error) {
    onError?.(error);
  }
}
