/*
 * Renders the cards as a radio group with one row per card. It holds no state: the parent passes
 * the chosen card in, and a press hands the row's card to `onChoose`. Selection is compared by
 * `card_id`, so a refetched copy of the same card still counts as chosen.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletCard } from '@/domain/wallet/endpoints';
import { getCardName, getCardOverlayAndTag } from '@/domain/wallet/walletCards';
import './strings';

interface Props {
  cards: WalletCard[];
  /**
   * Without it no row is selected.
   */
  chosen?: WalletCard;
  onChoose: (card: WalletCard) => void;
}

/** Lets the shopper pick one of their cards. Those that can't pay say why. */
export const CheckoutCardList = ({ cards, chosen, onChoose }: Props) => (
  <Card marginBottom="m">
    <Box role="radiogroup" aria-label={templateTs1('walletEcomCards')}>
      {cards.map((card, index) => {
        // `overlay` disables the row, while the label of `tag`, if there is one, is put behind the
        // digits. A row can thus carry a label and still be open to choice.
        const { overlay, tag } = getCardOverlayAndTag(card);
        const digits = templateTs1('walletEcomCardDigits', { lastFour: card.last_4 });
        return (
          <RightCheckmarkCell
            key={card.card_id}
            leftColumnPrimaryLabel={
              getCardName({ ...card, brand: card.card_brand }) ?? templateTs1('walletEcomCard')
            }
            leftColumnSecondaryLabel={tag ? `${digits} · ${tag.label}` : digits}
            multilinePrimaryLabel
            selected={card.card_id === chosen?.card_id}
            disabled={overlay}
            onChange={() => onChoose(card)}
            borderBottom={index < cards.length - 1}
            product="Wallet"
            analytics={['WalletEcomCard']}
            testID={`wallet-ecom-card-${card.card_id}`}
          />
        );
      })}
    </Box>
  </Card>
);
