import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletCard } from '@/domain/wallet/endpoints';
import { getCardName } from '@/domain/wallet/walletCards';
import '@/domain/financialDevices/strings';

/** The two lines by which a cell names a card. */
export const cardLabels = ({ issuer, card_brand, display_name, last_4 }: WalletCard) => ({
  leftColumnPrimaryLabel:
    getCardName({ issuer, brand: card_brand, display_name }) ?? templateTs1('vantuDebitCardHeader'),
  leftColumnSecondaryLabel: templateTs1('cardNumberLastFourText', { cardNumberLastFour: last_4 }),
});
