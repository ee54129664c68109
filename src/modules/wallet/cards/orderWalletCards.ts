import type { WalletCard } from '@/domain/wallet/endpoints';

/** From the back of the stack to its front, where the default card lies. */
export function orderWalletCards(cards: WalletCard[], defaultCardId?: string): WalletCard[] {
  const isDefault = ({ card_id }: WalletCard) => card_id === defaultCardId;
  const shown = cards
    .filter(({ card_id, state }) => card_id && state !== 'REMOVED')
    .sort((a, b) => (b.order ?? 0) - (a.order ?? 0));
  return [...shown.filter((card) => !isDefault(card)), ...shown.filter(isDefault)];
}
