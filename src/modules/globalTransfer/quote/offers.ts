import {
  GLOBAL_TRANSFER_SERVICE_OPTION_CODE,
  type GlobalTransferServiceOption,
} from '@/domain/globalTransfer/endpoints';
import type { DeliveryChoice } from '../routes';

type Offer = GlobalTransferServiceOption;

const KNOWN = new Set<string>(Object.values(GLOBAL_TRANSFER_SERVICE_OPTION_CODE));
const { CashPickupAnyMerchant } = GLOBAL_TRANSFER_SERVICE_OPTION_CODE;

/** A way of delivery that this version of the app doesn't know can't be asked about, so it isn't offered. */
export const keepKnownOffers = (offers: Offer[] = []): Offer[] =>
  offers.filter(({ service_option_code }) => KNOWN.has(service_option_code));

/** Offers by the way they are delivered, in the order of the quote. */
export function groupByDelivery(offers: Offer[]): { category: string; offers: Offer[] }[] {
  const categories = new Set(offers.map((offer) => offer.service_option_category_name));
  return [...categories].map((category) => ({
    category,
    offers: offers.filter((offer) => offer.service_option_category_name === category),
  }));
}

/**
 * The first offer like the one that was chosen before. Who pays out goes by a code or a name, of which
 * either may change; without either, the way of delivery decides.
 */
export function findPreferredServiceOption(
  offers: Offer[],
  wanted: DeliveryChoice,
): Offer | undefined {
  const { service_option_routing_code: code, service_option_routing_name: name } = wanted;
  return offers.find((offer) => {
    if (offer.service_option_code !== wanted.service_option_code) return false;
    if (offer.service_option_code === CashPickupAnyMerchant || !code) return true;
    return (
      offer.service_option_routing_code === code ||
      (name !== undefined && offer.service_option_routing_name === name)
    );
  });
}

export const toChoice = (offer: Offer): DeliveryChoice => ({
  service_option_code: offer.service_option_code,
  service_option_routing_code: offer.service_option_routing_code,
  service_option_routing_name: offer.service_option_routing_name,
});

/** The key of what customers are told. */
export type UnusableAmount =
  | 'globalTransferAmountEnteredTooSmallToConvertSubheader'
  | 'globalTransferNegativeReceiveAmountSubheader';

/** Some amounts leave nothing to send, or less than nothing once the fees abroad are taken off. */
export function whyUnusable({ send_amount, receive_amount }: Offer): UnusableAmount | undefined {
  const least = Math.min(send_amount.amount.value, receive_amount.total.value);
  if (least > 0) return undefined;
  return least < 0
    ? 'globalTransferNegativeReceiveAmountSubheader'
    : 'globalTransferAmountEnteredTooSmallToConvertSubheader';
}
