import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Every back end names the id in its own way. */
type AddedCard = {
  wallet_device?: { device_id?: string };
  card_id?: string;
  device_id?: string;
  financial_device_id?: string;
  funding_source_id?: string;
};

/** The id of a card that was added; nothing where the answer tells none. */
export function readCardId(body: unknown): string | undefined {
  const { wallet_device, ...card } = (body ?? {}) as AddedCard;
  return (
    wallet_device?.device_id ??
    card.card_id ??
    card.device_id ??
    card.financial_device_id ??
    card.funding_source_id
  );
}

/** Why a card wasn't added. A back end may say so in words of its own. */
export function readRefusal(refusal: unknown) {
  const { displayTitle, displayText } = (refusal ?? {}) as Record<string, string | undefined>;
  return {
    headerText: displayTitle ?? templateTs1('vgsErrorTitle'),
    subheaderText: displayText ?? templateTs1('vgsErrorMessage'),
  };
}
