/*
 * Shows the card's details as a web page. getCardWebViewUri builds the address from the theme's
 * colour, the customer's name, and the card's state and tokens, and CardWebView gets the result.
 * The number itself isn't among the props.
 */
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { CardWebView } from '@/components/cards/CardWebView';
import { getCardBackFontColor } from '@/components/cards/faces/cardFaces';
import { selectProfileUserPreferredFullNameDisplay } from '@/core/profile/profileSelectors';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { getCardWebViewUri } from '@/domain/banking/cardPage';

interface CardDetailsCellProps {
  cardProductToken?: string;
  cardState: string;
  /**
   * Decides whether the number can be copied. It has no part in the address, which therefore stays
   * the same when this value changes.
   */
  isPanVisible: boolean;
  clientAccessToken?: string;
}

/** The number, expiry and security code, written on the card's back. */
export function CardDetailsCell(props: CardDetailsCellProps) {
  const { cardProductToken, cardState, isPanVisible, clientAccessToken } = props;
  // getCardBackFontColor gives a key of the theme's colours, so the value is looked up here before
  // it goes into the address.
  const { colors } = useDesignTheme();
  const name = useAppSelector(selectProfileUserPreferredFullNameDisplay);
  return (
    <CardWebView
      webViewUri={getCardWebViewUri({
        backgroundColor: 'transparent',
        cardClientPath: config.CARD_CLIENT_CARD_PATH,
        cardProductToken,
        cardState,
        clientAccessToken,
        fontColor: colors[getCardBackFontColor()],
        name,
      })}
      hideLoader
      transparentBackground
      canCopyPan={isPanVisible}
    />
  );
}
